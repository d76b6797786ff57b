import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { Labels } from '@/components/controls/labels';
import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { AWPopup } from '@/components/menus/artwork-popup/artwork-popup';
import { MoreButton } from '@/components/menus/card-actions/more-button';
import { OnceOpened } from '@/components/menus/card-actions/once-opened';
import { useFailure } from '@/hooks/retries';
import { useArtworkLabels } from '@/hooks/use-artwork-labels';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import { translate } from '@/strings/translate';
import { listed } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';
import { formatArtwork } from '@/view-models/artwork';

import { ARTWORK_CARD } from './card-size';
import { type ArtworkPlace, openArtwork } from './open-artwork';

interface OwnProps extends ArtworkPlace {
  /** Called instead of opening the work. */
  onPress?: () => void;
  artTour?: boolean;
  /** Highlights the work that is open already. */
  selectedArtwork?: boolean;
  showEditorsPickIcon?: boolean;
  isUserAuthorized?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** The artwork's fields are props, too: `<HorizontalSquareCard {...artwork} from="Home" />`. */
export type HorizontalSquareCardProps = OwnProps & Artwork;

/** A work in a horizontal carousel. */
export function HorizontalSquareCard({
  onPress,
  channel,
  from,
  artTour,
  selectedArtwork = false,
  showEditorsPickIcon = false,
  isUserAuthorized = true,
  containerStyles,
  artworks,
  context,
  origin,
  ...artwork
}: HorizontalSquareCardProps) {
  const [styles] = useStyles(createStyles);
  const [isPopupOpen, setIsPopupOpen] = useState(false);
  // List rows are recycled for other works, so a failure counts only for this work.
  const [hasFailed, setHasFailed] = useFailure(artwork.id);

  const { title, artist, image, restricted, isRotated, hasCover } = formatArtwork(artwork);
  const source = hasFailed ? require('@/assets/placeholder.png') : image;
  const labels = useArtworkLabels(artwork, false, true);
  const togglePopup = () => setIsPopupOpen(!isPopupOpen);
  const isInQueue = context === APP_CONTEXTS.MY_AREA.MY_AREA_PLAYBACK_QUEUE;

  return (
    <View style={[styles.card, containerStyles]}>
      <PressableOpacity
        aria-label={listed(title, artist.display_name)}
        activeOpacity={0.8}
        disabled={selectedArtwork}
        onPress={onPress ?? (() => openArtwork(artwork, { artworks, channel, from, context, origin }))}
        onLongPress={isInQueue ? undefined : togglePopup}
      >
        <View style={styles.picture}>
          <RotatableImage
            source={source}
            recyclingKey={String(artwork.id)}
            contentFit={isRotated ? 'contain' : 'cover'}
            displayGuidelines={artwork.display_guidelines}
            disableRotation={hasCover}
            onError={setHasFailed}
            style={styles.image}
          />
          <SensitiveContent source={source} contentRestricted={restricted} previewOnly />
          {selectedArtwork && (
            <View style={styles.selected}>
              <Text style={styles.selectedText}>{translate('artworkPage').selectedArtwork}</Text>
            </View>
          )}
        </View>
        <Text style={styles.artist} numberOfLines={1}>
          {artist.display_name}
        </Text>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
      </PressableOpacity>
      <MoreButton name={title} onPress={togglePopup} style={styles.more} />
      <Labels
        labels={labels}
        contentContainerStyle={showEditorsPickIcon ? styles.labelsUnderBadge : styles.labels}
        labelContainer={styles.label}
      />
      {showEditorsPickIcon && (
        <View style={styles.editorsPick}>
          <Picture
            source={require('@/assets/editors-pick.png')}
            contentFit="contain"
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
      <OnceOpened isOpen={isPopupOpen}>
        <AWPopup
          isOpen={isPopupOpen}
          onClose={togglePopup}
          awInfo={artwork}
          chInfo={channel}
          artTour={artTour}
          isUserAuthorized={isUserAuthorized}
        />
      </OnceOpened>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: { width: ARTWORK_CARD.width },
    picture: { ...ARTWORK_CARD, overflow: 'hidden', backgroundColor: colors.imageBackground },
    image: { width: '100%', height: '100%' },
    selected: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    },
    selectedText: {
      fontFamily: FONTS.bold,
      fontSize: vs(16),
      textAlign: 'center',
      color: colors.whiteText,
    },
    artist: { marginTop: 12, fontFamily: FONTS.bold, fontSize: vs(14), color: colors.text },
    title: {
      marginTop: vs(4),
      fontFamily: FONTS.book,
      fontSize: vs(14),
      lineHeight: vs(16),
      color: colors.subtitle,
    },
    more: { right: 2 },
    labels: { top: 6 },
    labelsUnderBadge: { top: 48 },
    label: { marginBottom: 4 },
    editorsPick: { position: 'absolute', top: 10, left: 10, width: 32, height: 32, pointerEvents: 'none' },
  });
