import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

import { Labels } from '@/components/controls/labels';
import { CONTENT_PAGE_HEADER_HEIGHT } from '@/components/headers/header/content-page-header';
import { useIsSensitive } from '@/components/media/sensitive-content/use-is-sensitive';
import { useArtworkLabels } from '@/hooks/use-artwork-labels';
import { useAppSelector } from '@/store/hooks';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { TAB_BAR_HEIGHT } from '@/theme/metrics';
import { formatArtwork } from '@/view-models/artwork';

import { ImageViewer } from './image-viewer';
import { LinkButton } from './link-button';
import { PreviewPlayer, type PreviewPlayerProps } from './preview/preview-player';

/**
 * Share of a browser window's height. In wide windows, larger media would push the work's name and buttons off the
 * screen.
 */
const LARGEST_PART = 0.55;

/** Tablets show the work as large as it fits between the header and the tab bar. */
function useLargestHeight() {
  const { height } = useWindowDimensions();
  const screen = useSafeAreaFrame();
  const { top, bottom } = useSafeAreaInsets();
  if (Platform.OS === 'web') return LARGEST_PART * height;
  return screen.height - top - CONTENT_PAGE_HEADER_HEIGHT - TAB_BAR_HEIGHT - bottom;
}

/** The work's picture or film, as wide as the page or in full screen. */
export function ArtworkMedia({ isActive, channel, ...media }: PreviewPlayerProps) {
  const { artwork, isFullScreen } = media;
  const [styles] = useStyles(createStyles);
  const maxHeight = useLargestHeight();
  const isFilmPlaying = useAppSelector(({ videoPlayer }) => !videoPlayer.miniPlayerPaused);
  const { isVideo, isVideoPreview, isProcessing } = formatArtwork(artwork);
  const isCovered = useIsSensitive(artwork.restricted);
  const labels = useArtworkLabels(artwork);
  const hasFilm = isVideoPreview && !isProcessing;
  // No labels or links cover a playing film.
  const isFree = !isFullScreen && !(isVideo && isFilmPlaying);

  return (
    <View style={[styles.box, hasFilm && styles.dark, isFullScreen ? styles.fullScreen : { maxHeight }]}>
      {hasFilm ? (
        <PreviewPlayer {...media} isActive={isActive} channel={channel} />
      ) : (
        <ImageViewer {...media} />
      )}
      {artwork.link && isFree && !isCovered ? (
        <LinkButton link={artwork.link} style={isVideo ? styles.filmLink : styles.link} />
      ) : null}
      {isFree && <Labels isChannel labels={labels} contentContainerStyle={styles.labels} />}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    box: {
      width: '100%',
      // Or phones narrow the box once it has reached its greatest height.
      minWidth: '100%',
      aspectRatio: 16 / 9,
      overflow: 'hidden',
      backgroundColor: colors.imageBackground,
    },
    dark: { backgroundColor: colors.blackBackground },
    fullScreen: { flex: 1, aspectRatio: undefined, backgroundColor: colors.blackBackground },
    labels: { left: 10 },
    link: { left: 10, bottom: 10 },
    filmLink: { top: 20, right: 10 },
  });
