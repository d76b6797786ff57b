/*
 * Renders one work as a pressable picture at the width and height it is given. Hooks and
 * conditions first settle the image source, the labels and whether the picture counts as
 * sensitive. A press goes through open, which prepares the list and index for the pager, while a
 * long press and CardActions flip the same isMenuOpen flag. The context of the list decides the
 * look: in Search the names lie on a gradient inside the picture, elsewhere the wishlist button
 * and a film's duration are added instead.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { DurationFrame } from '@/components/cards/artwork-card/duration-frame';
import {
  type ArtworkListPlace,
  openListedArtwork,
} from '@/components/cards/artwork-card/open-listed-artwork';
import { Labels } from '@/components/controls/labels';
import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { useIsSensitive } from '@/components/media/sensitive-content/use-is-sensitive';
import { CardActions } from '@/components/menus/card-actions/card-actions';
import { WishlistButton } from '@/components/menus/wishlist-button';
import { useFailure } from '@/hooks/retries';
import { useArtworkLabels } from '@/hooks/use-artwork-labels';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { listed } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';
import { getArtworkDuration } from '@/view-models/artwork';
import { isProcessing, isVideoPreview } from '@/view-models/artwork-media';
import { normilizeLink } from '@/view-models/media-links';

const { SEARCH_ARTWORKS, SEARCH_DYNAMIC_ARTWORKS } = APP_CONTEXTS.SEARCH;

/**
 * The fields inherited from ArtworkListPlace are gathered into place by the rest parameter and
 * handed to open, so a new field there reaches the pager without a change here.
 */
export interface ArtworkCardImageProps extends ArtworkListPlace {
  artwork: Artwork;
  width: number;
  height: number;
  isUserAuthorized?: boolean;
}

/** Opens the pager with the works that have finished processing. */
function open(artwork: Artwork, place: ArtworkListPlace, isUserAuthorized: boolean) {
  // Returning here also guarantees that the pressed work passes the filter below, which drops
  // works by the same test.
  if (isProcessing(artwork.status)) {
    return systemAlert(translate('alerts').message, translate('alerts').processingArtwork);
  }
  const ready = place.artworks?.filter(({ status }) => !isProcessing(status));
  // The position is looked up again because filtering shifts it: with A still processing in [A, B,
  // C], a press on C gives [B, C] and index 1, not 2. A work that isn't found yields -1, which
  // Math.max turns into 0, and without a list the index is 0 too.
  const index = Math.max(0, ready?.findIndex(({ id }) => id === artwork.id) ?? 0);
  openListedArtwork(artwork, { ...place, artworks: ready, index }, isUserAuthorized);
}

/** "Undertow, 2021" */
const getTitleAndYear = ({ title, extra_metadata, creation_date }: Artwork) =>
  [title, String(extra_metadata.created || creation_date).match(/\d{4}/)?.[0]].filter(Boolean).join(', ');

/** A work as a tile of a masonry: only its picture, but in Search with title and artist. */
export function ArtworkCardImage({
  artwork,
  width,
  height,
  isUserAuthorized = true,
  ...place
}: ArtworkCardImageProps) {
  const [styles] = useStyles(createStyles);
  const [isMenuOpen, setIsMenuOpen] = useState(false);

  const { id, title, artist, status, thumbnail_path, display_guidelines, restricted } = artwork;
  const isInSearch = place.context === SEARCH_ARTWORKS || place.context === SEARCH_DYNAMIC_ARTWORKS;
  // Only the visibility of the menu button depends on this; SensitiveContent gets the restricted
  // value itself.
  const isCovered = useIsSensitive(restricted);
  const labels = useArtworkLabels(artwork, false, true);
  // In Search a work that is still processing counts as having no picture even if it has a
  // thumbnail path; elsewhere the path alone decides.
  const hasPicture = Boolean(thumbnail_path) && !(isInSearch && isProcessing(status));
  // List rows are recycled for other works, so a failure counts only for this work.
  const [hasFailed, setHasFailed] = useFailure(id);
  // A failure is tested first, since a work whose picture failed to load still has its path. The
  // contentFit and disableRotation props below depend on the same flags, so a further case here
  // has to be considered there as well. For example, a failed tile of 180 by 270 shows the
  // placeholder whole, while a failed square one is filled by it.
  const source = hasFailed
    ? require('@/assets/placeholder.png')
    : hasPicture
      ? { uri: normilizeLink(thumbnail_path) }
      : require('@/assets/discover-zip-image.png');
  // The duration frame needs a finished video, so it stays away while the work is processing.
  const isFilm = !isProcessing(status) && isVideoPreview(artwork);
  const toggleMenu = () => setIsMenuOpen(!isMenuOpen);

  return (
    <View style={{ width, height }}>
      <PressableOpacity
        aria-label={listed(title, artist.display_name)}
        activeOpacity={0.8}
        onPress={() => open(artwork, place, isUserAuthorized)}
        onLongPress={toggleMenu}
        style={[styles.picture, isInSearch && styles.rounded]}
      >
        <RotatableImage
          source={source}
          recyclingKey={String(id)}
          contentFit={hasFailed && width < height ? 'contain' : 'cover'}
          displayGuidelines={display_guidelines}
          disableRotation={!hasPicture || hasFailed || Boolean(artwork.cover_file)}
          onError={setHasFailed}
          style={styles.image}
        />
        {isInSearch && (
          <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.5)']} style={styles.names}>
            <Text style={styles.artist} numberOfLines={1}>
              {artist.display_name}
            </Text>
            <Text style={styles.title} numberOfLines={1} ellipsizeMode="middle">
              {getTitleAndYear(artwork)}
            </Text>
          </LinearGradient>
        )}
        <SensitiveContent source={source} contentRestricted={restricted} previewOnly />
      </PressableOpacity>
      <Labels isChannel labels={labels} contentContainerStyle={styles.labels} labelContainer={styles.label} />
      <CardActions
        awInfo={artwork}
        chInfo={place.channel}
        isOpen={isMenuOpen}
        togglePopup={toggleMenu}
        isUserAuthorized={isUserAuthorized}
        isButtonVisible={!isCovered}
      />
      {!isInSearch && <WishlistButton artwork={artwork} isUserAuthorized={isUserAuthorized} />}
      {!isInSearch && isFilm && (
        <DurationFrame duration={getArtworkDuration(artwork)} style={styles.duration} />
      )}
    </View>
  );
}

/**
 * The duration frame is drawn over the pressable, and pointerEvents 'none' lets a touch on it
 * reach the picture beneath.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    picture: { flex: 1, overflow: 'hidden', backgroundColor: colors.imageBackground },
    rounded: { borderRadius: 10 },
    image: { width: '100%', height: '100%' },
    names: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: vs(75),
      justifyContent: 'flex-end',
      padding: 10,
    },
    artist: { fontFamily: FONTS.bold, fontSize: vs(14), color: colors.whiteText },
    title: { fontFamily: FONTS.book, fontSize: vs(14), color: colors.whiteText },
    labels: { top: vs(10), left: hs(-4) },
    label: { marginBottom: vs(6) },
    duration: { position: 'absolute', left: 10, bottom: 10, pointerEvents: 'none' },
  });
