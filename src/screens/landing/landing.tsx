/*
 * Shows the tour as a pager under a fixed footer and moves it on by itself. One page number drives
 * the pager, the dots, the timer and the record of the visit; taps, swipes, films and the timer
 * all change it through the same state. Pictures advance by a timer here, whereas films report
 * their own end. Both buttons log the visit before they navigate away.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { Shade } from '@/components/basics/shade';
import { Pager } from '@/components/lists/pager/pager';
import { TourPage } from '@/components/lists/pager/tour-page';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { logActOnPVPScreen } from '@/messaging/analytics/account-events';
import { PVP_SCREEN_ACTIONS } from '@/messaging/analytics/names';
import { useReducedMotion } from '@/platform/reduced-motion';
import { NavigationService } from '@/routes/navigation-service';
import { BASE_COLORS } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { Footer } from './footer';
import { useDeletionNotice } from './use-deletion-notice';
import { useLandingTour } from './use-landing-tour';
import { useLandingVisit } from './use-landing-visit';

/** The first screen for people who aren't signed in. */
export function Landing() {
  const tour = useLandingTour();
  const isFocused = useIsFocused();
  const insets = useSafeAreaInsets();
  const { width } = useDebouncedWindowDimensions();
  const [chosenPage, setPage] = useState(0);
  useDeletionNotice();

  // Without a tour the list is empty and its last index is -1; the outer `Math.max` below then
  // makes the page 0.
  const pages = tour?.data ?? [];
  // A fresh tour can be shorter than the one on screen.
  const page = Math.max(0, Math.min(chosenPage, pages.length - 1));
  const getVisit = useLandingVisit(isFocused, page);

  // Both start from the limited `page`, not from `chosenPage`. If 3 was chosen and only 2 pages
  // remain, page 1 is showing, and the next one is 0 rather than 4.
  const showNext = () => setPage(page < pages.length - 1 ? page + 1 : 0);
  const showPrevious = () => setPage(Math.max(0, page - 1));

  const isCalm = useReducedMotion();
  // In seconds; 0 means that no timer runs, as for films, for people who prefer reduced motion and
  // for tours that don't switch by themselves.
  const pictureTime =
    tour?.shouldAutoSwitch && !isCalm && !pages[page]?.isVideo ? tour.imageAutoScrollTime : 0;
  // Lets the timer call the latest `showNext` without listing it as a dependency. It is a new
  // function at each render, so listing it would restart the countdown every time.
  const advance = useEffectEvent(showNext);
  useEffect(() => {
    // Each change of page or tour clears the old timer and grants the full time again. Losing
    // focus stops it, and coming back starts it from the beginning.
    if (!isFocused || !pictureTime) return;
    const timer = setTimeout(() => advance(), pictureTime * 1000);
    return () => clearTimeout(timer);
  }, [isFocused, pictureTime, page, tour]);

  // Returns the press handler, so the visit is read at the moment of the press and not while
  // rendering.
  const leave = (action: string, route: 'SignUp' | 'Login') => () => {
    const { furthestPage, secondsOnScreen } = getVisit();
    logActOnPVPScreen(action, furthestPage, secondsOnScreen);
    NavigationService.navigate(route);
  };

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      {tour ? (
        <Pager
          page={page}
          onPageChange={setPage}
          renderPages={(size) =>
            pages.map((content, index) => (
              <TourPage
                key={index}
                page={content}
                size={size}
                isCurrent={isFocused && index === page}
                fit={width > MAX_SCREEN_WIDTH ? 'contain' : 'cover'}
                // The end of a film opens the next page, unless there is only one.
                loop={!tour.shouldAutoSwitch || pages.length === 1}
                onPrevious={showPrevious}
                onNext={showNext}
              />
            ))
          }
        />
      ) : (
        <Loader containerStyle={styles.loader} />
      )}
      {tour?.isLogoVisible && (
        <Shade
          role="img"
          aria-label="Orvo"
          colors={['rgba(0,0,0,0.45)', 'rgba(0,0,0,0.12)', 'rgba(0,0,0,0)']}
          style={[styles.logo, { paddingTop: insets.top + 28 }]}
        >
          <Icon name="orvo-full-logo" size={34} color={BASE_COLORS.whiteText} />
        </Shade>
      )}
      <Footer
        tour={tour}
        page={page}
        onJoin={leave(PVP_SCREEN_ACTIONS.JOIN, 'SignUp')}
        onLogin={leave(PVP_SCREEN_ACTIONS.LOGIN, 'Login')}
      />
    </View>
  );
}

/**
 * The loader's own `bottom` takes precedence over `inset`, which keeps it out of the lowest 200
 * points, where the footer has its buttons.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: BASE_COLORS.blackBackground },
  loader: { flex: 0, position: 'absolute', inset: 0, bottom: 200 },
  logo: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingBottom: 110,
  },
});
