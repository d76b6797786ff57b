import { useState } from 'react';
import { PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { Labels } from '@/components/controls/labels';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { useIsSensitive } from '@/components/media/sensitive-content/use-is-sensitive';
import { CardActions } from '@/components/menus/card-actions/card-actions';
import { WishlistButton } from '@/components/menus/wishlist-button';
import { useArtworkLabels } from '@/hooks/use-artwork-labels';
import { useShownPrice } from '@/hooks/use-shown-price';
import type { Artwork } from '@/models/artwork';
import { listed } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';
import { formatArtwork } from '@/view-models/artwork';

import { CardMedia } from './card-media';
import { type ArtworkListPlace, openListedArtwork } from './open-listed-artwork';

const TEXT_MARGIN = vs(10);
const TEXT_HEIGHT = PixelRatio.getFontScale() * 50;

/**
 * Width divided by height of the picture. The card's height is `width / CARD_ASPECT_RATIO + BOTTOM_CONTAINER_HEIGHT`.
 */
export const CARD_ASPECT_RATIO = 1.6;
/** Height of the texts below the picture. */
export const BOTTOM_CONTAINER_HEIGHT = TEXT_HEIGHT + TEXT_MARGIN;

export interface ArtworkInfoPageCardProps extends ArtworkListPlace {
  artwork: Artwork;
  /** Plays the film. Only one card of a list does. */
  isCurrent?: boolean;
  /** Marks hidden works of others. */
  showHiddenLabel?: boolean;
  isUserAuthorized?: boolean;
  /** Maximum width. */
  columnWidth?: number;
  containerStyles?: StyleProp<ViewStyle>;
}

/** A work in a vertical list. */
export function ArtworkInfoPageCard({
  artwork,
  isCurrent = false,
  showHiddenLabel,
  isUserAuthorized = true,
  columnWidth,
  containerStyles,
  ...place
}: ArtworkInfoPageCardProps) {
  const [styles] = useStyles(createStyles);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const isCovered = useIsSensitive(artwork.restricted);
  const labels = useArtworkLabels(artwork, showHiddenLabel);
  const price = useShownPrice(artwork);

  const { title, artist, image } = formatArtwork(artwork);
  const toggleMenu = () => setIsMenuOpen(!isMenuOpen);

  return (
    <View style={[styles.card, { maxWidth: columnWidth }, containerStyles]}>
      <PressableOpacity
        aria-label={listed(title, artist.display_name)}
        activeOpacity={0.8}
        onPress={() => openListedArtwork(artwork, place, isUserAuthorized)}
        onLongPress={toggleMenu}
      >
        <View style={styles.media}>
          <CardMedia artwork={artwork} isPlaying={isCurrent && !isCovered} />
          <SensitiveContent source={image} contentRestricted={artwork.restricted} previewOnly />
        </View>
        <View style={styles.texts}>
          <View style={styles.names}>
            <Text style={styles.artist} numberOfLines={1} adjustsFontSizeToFit>
              {artist.display_name}
            </Text>
            <Text style={styles.title} numberOfLines={2} adjustsFontSizeToFit>
              {title}
            </Text>
          </View>
          {price && !place.hidePriceCHParam && <Text style={styles.price}>{price}</Text>}
        </View>
      </PressableOpacity>
      <View style={styles.controls}>
        {!isCovered && <Labels isChannel labels={labels} />}
        <CardActions
          awInfo={artwork}
          chInfo={place.channel}
          context={place.context}
          isOpen={isMenuOpen}
          togglePopup={toggleMenu}
          isUserAuthorized={isUserAuthorized}
          isButtonVisible={!isCovered}
        />
        {!isCovered && <WishlistButton artwork={artwork} isUserAuthorized={isUserAuthorized} />}
      </View>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: { width: '100%' },
    media: {
      width: '100%',
      aspectRatio: CARD_ASPECT_RATIO,
      borderRadius: 10,
      overflow: 'hidden',
      backgroundColor: colors.imageBackground,
    },
    controls: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      aspectRatio: CARD_ASPECT_RATIO,
      pointerEvents: 'box-none',
    },
    texts: { flexDirection: 'row', gap: 12, height: TEXT_HEIGHT, marginTop: TEXT_MARGIN },
    names: { flex: 1 },
    artist: { fontFamily: FONTS.bold, fontSize: vs(18), lineHeight: vs(22), color: colors.title },
    title: { flexShrink: 1, fontFamily: FONTS.book, fontSize: vs(16), color: colors.subtitle },
    price: { fontFamily: FONTS.medium, fontSize: vs(18), lineHeight: vs(22), color: colors.title },
  });
