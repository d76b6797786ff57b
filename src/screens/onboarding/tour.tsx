/*
 * Plays the published tour as a row of pages that the person swipes or taps through. The pages are
 * loaded once on mount, and `page` is the shared position: the pager, the dots and the previous
 * and next actions all read or set it. A cover with a loader lies over the pages until they have
 * loaded and, if a video comes first, until it starts. Only the current page plays, and only while
 * the screen has the focus.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getLandingTourURL, readPublishedFile } from '@/api/configuration-files';
import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { Pager } from '@/components/lists/pager/pager';
import { PagerDots } from '@/components/lists/pager/pager-dots';
import { TourPage } from '@/components/lists/pager/tour-page';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { type LandingPage, type LandingTour, usablePages } from '@/models/landing-tour';
import { easeLayout } from '@/platform/eased-layout';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { useNoSwipeBack } from './use-no-swipe-back';

/** Presents the service in pictures and videos. */
export function Tour() {
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useDebouncedWindowDimensions();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isPlayedElsewhere = useAppSelector(({ videoPlayer }) => videoPlayer.airplayConnected);
  // Undefined means still loading and keeps the loader up; an empty list means that there is
  // nothing to show.
  const [pages, setPages] = useState<LandingPage[]>();
  const [page, setPage] = useState(0);
  // Set once and never cleared, so the cover hides the wait for the first start only; later videos
  // load without it.
  const [hasStarted, setHasStarted] = useState(false);
  // Here a swipe from the left edge would otherwise leave the tour instead of turning back a page.
  useNoSwipeBack();

  // A failed request gives an empty list, so the loader goes away and the close button remains
  // usable.
  useEffect(() => {
    readPublishedFile<Partial<LandingTour>>(getLandingTourURL()).then(
      (file) => setPages(usablePages(file)),
      () => setPages([]),
    );
  }, []);

  // Each page gets this as `onStart`, and looping or changing pages can bring further calls; after
  // the first they do nothing.
  const start = () => {
    if (hasStarted) return;
    easeLayout();
    setHasStarted(true);
  };

  // Stops at the last page instead of wrapping: with three pages, page 2 gives min(3, 2) = 2.
  // `showPrevious` stops at 0 in the same way.
  const showNext = () => setPage(Math.min(page + 1, (pages?.length ?? 1) - 1));
  const showPrevious = () => setPage(Math.max(0, page - 1));
  // True only for a video as the current page before anything has started. During AirPlay the page
  // here is paused and would never report a start, so the loader would stay; that case is left
  // out.
  const isFilmAwaited = pages?.[page]?.isVideo && !hasStarted && !isPlayedElsewhere;

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" backgroundColor={BASE_COLORS.blackBackground} />
      <ScreenTitle isUnseen>{translate('tour').slide1Title}</ScreenTitle>
      <View style={styles.pages}>
        <Pager
          page={page}
          onPageChange={setPage}
          renderPages={(size) =>
            pages?.map((content, index) => (
              <TourPage
                key={`tour-item-${index}`}
                page={content}
                size={size}
                isCurrent={index === page}
                isPaused={!isFocused || index !== page || isPlayedElsewhere}
                fit={width > MAX_SCREEN_WIDTH ? 'contain' : 'cover'}
                loop
                onStart={start}
                onPrevious={showPrevious}
                onNext={showNext}
              />
            ))
          }
        />
        {(!pages || isFilmAwaited) && (
          <View style={[styles.cover, { paddingTop: top }]}>
            <Loader />
          </View>
        )}
      </View>
      <View style={[styles.footer, { paddingBottom: bottom + 6 }]}>
        <PagerDots count={pages?.length ?? 0} page={page} />
        <PressableOpacity onPress={() => navigation.goBack()} style={styles.close}>
          <Text style={styles.closeText}>{translate('buttons').close}</Text>
        </PressableOpacity>
      </View>
    </View>
  );
}

/**
 * `cover` fills `pages` and not the screen, so the dots and the close button stay visible while
 * something loads. The colours are fixed because the tour is dark in either theme.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: BASE_COLORS.blackBackground },
  pages: { flex: 1 },
  cover: {
    position: 'absolute',
    inset: 0,
    backgroundColor: BASE_COLORS.semiTransparent,
    // Lets presses through, so that the person can move on.
    pointerEvents: 'none',
  },
  footer: { alignItems: 'center', gap: 6, paddingTop: 16 },
  close: { paddingVertical: 12, paddingHorizontal: 40 },
  closeText: { fontFamily: FONTS.bold, fontSize: 18, color: BASE_COLORS.whiteText },
});
