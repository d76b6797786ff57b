import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';

import type { CloseEvent } from '@/messaging/analytics/log-analytics-event';
import {
  ANALYTICS_EVENTS_PROPERTIES,
  ANALYTICS_ORIGINS,
  LEAVE_ORIGINS,
  type AnalyticsEvent,
} from '@/messaging/analytics/names';
import { getNavigationOrigin } from '@/messaging/analytics/navigation-origin';
import type { EventProperties } from '@/platform/analytics';
import { isRouteOpen } from '@/routes/close-routes';
import type { ArrivalParams } from '@/routes/route-params';

import { type LeaveOrigin, PageVisit } from './page-visit';

/** What the person left the page for: another page of the same screen, another screen, another app. */
type Way = 'page' | 'screen' | 'app';

interface PageVisitOptions {
  logView: (origin?: string | null) => CloseEvent;
  leaveEvent: AnalyticsEvent;
  /** Properties of the content, read when the person leaves. */
  describe?: () => EventProperties;
  /** Where the page was opened from. */
  origin?: string;
  /** In a pager, only one of the pages is. */
  isInFront?: boolean;
  /** Which returns count as a visit, by what the page was left for. */
  countedWays?: readonly Way[];
}

const ALL_WAYS: readonly Way[] = ['page', 'screen', 'app'];

/** "inactive" doesn't count as closed: the app is only covered for a moment, for example by a system dialog. */
function useIsAppOpen() {
  const [isOpen, setIsOpen] = useState(true);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'inactive') setIsOpen(state === 'active');
    });
    return () => subscription.remove();
  }, []);
  return isOpen;
}

/**
 * Logs each visit of a page: it lasts while the screen is focused, the page is in front and the app is open.
 * Returns a function that takes the reason right before the person leaves; undefined if the reason has no name.
 */
export function usePageVisit({
  logView,
  leaveEvent,
  describe,
  origin,
  isInFront = true,
  countedWays = ALL_WAYS,
}: PageVisitOptions) {
  const isFocused = useIsFocused();
  const isAppOpen = useIsAppOpen();
  const { key, params } = useRoute() as { key: string; params?: ArrivalParams };
  const [visit] = useState(() => new PageVisit());
  const wasLeftOver = useRef<Way>('page');
  const tabAtLeaving = useRef<string | null>(undefined);

  /** For a return from another tab, or from a page above this one that has closed. */
  const originOfReturn = () => {
    const tab = tabAtLeaving.current;
    return getNavigationOrigin({ isBack: !tab || tab === getNavigationOrigin({}), params }) || origin;
  };
  const close = (reason?: LeaveOrigin) =>
    visit.end(reason, (leaveOrigin) => [
      leaveEvent,
      { ...describe?.(), [ANALYTICS_EVENTS_PROPERTIES.ORIGIN]: leaveOrigin },
      true,
    ]);

  const isInView = isFocused && isInFront && isAppOpen;
  const begin = useEffectEvent(() => {
    const way = wasLeftOver.current;
    // The timer can run out between the render that leaves the page and the effects of that render.
    if (!isInView || !countedWays.includes(way)) return;
    const origins = { app: () => ANALYTICS_ORIGINS.OPEN_APP, screen: originOfReturn, page: () => origin };
    visit.begin(() => logView(origins[way]()));
  });
  const end = useEffectEvent(() => {
    if (!isAppOpen) {
      wasLeftOver.current = 'app';
      visit.setReason(LEAVE_ORIGINS.CLOSE_APP);
      close();
    } else if (!isFocused) {
      wasLeftOver.current = 'screen';
      tabAtLeaving.current = getNavigationOrigin({});
      // On phones a closed page slides away before it unmounts.
      close(isRouteOpen(key) ? getNavigationOrigin({ params }) : LEAVE_ORIGINS.BACK);
    } else {
      wasLeftOver.current = 'page';
      close(LEAVE_ORIGINS.SWIPE_ARTWORK);
    }
  });
  const endForGood = useEffectEvent(() => close(LEAVE_ORIGINS.BACK));

  useEffect(() => {
    if (!isInView) return end();
    // Delayed, because the previous page may end its visit after this effect.
    const arrival = setTimeout(begin);
    return () => clearTimeout(arrival);
  }, [isInView]);
  // A closing screen unmounts without another update.
  useEffect(() => () => endForGood(), []);

  return visit.setReason;
}
