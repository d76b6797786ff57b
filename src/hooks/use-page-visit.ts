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

import { type LeaveOrigin, PageVisit } from './page-visit';

/** What a person came over: another page of the same screen, another screen, another app. */
type Way = 'page' | 'screen' | 'app';

interface PageVisitOptions {
  logView: (origin?: string | null) => CloseEvent;
  leaveEvent: AnalyticsEvent;
  /** What is known of the content by the time that the person leaves. */
  describe?: () => EventProperties;
  /** Where the page was opened from. */
  origin?: string;
  /** Of the pages of a pager only one is. */
  isInFront?: boolean;
  /** The arrivals that count as a visit. */
  countedWays?: readonly Way[];
}

const ALL_WAYS: readonly Way[] = ['page', 'screen', 'app'];

/** An app that is only covered for a moment, by a system dialog say, is still looked at. */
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
 * Reports each visit of a page: one while the screen shows, the page is the one in front, and the app is open.
 * Gives what tells why the person is about to go; without a value, for no reason that has a name.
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
  const params = useRoute().params as Parameters<typeof getNavigationOrigin>[0]['params'];
  const [visit] = useState(() => new PageVisit());
  const wasLeftOver = useRef<Way>('page');
  const tabAtLeaving = useRef<string | null>(undefined);

  /** Another tab was in front, or a page above this one that has closed. */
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

  const begin = useEffectEvent(() => {
    const way = wasLeftOver.current;
    if (!countedWays.includes(way)) return;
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
      close(getNavigationOrigin({ params }));
    } else {
      wasLeftOver.current = 'page';
      close(LEAVE_ORIGINS.SWIPE_ARTWORK);
    }
  });
  const endForGood = useEffectEvent(() => close(LEAVE_ORIGINS.BACK));

  const isInView = isFocused && isInFront && isAppOpen;
  useEffect(() => {
    if (!isInView) return end();
    // The page that the person comes from may hear of it after this one.
    const arrival = setTimeout(begin);
    return () => clearTimeout(arrival);
  }, [isInView]);
  // A closing screen hears of no change any more.
  useEffect(() => () => endForGood(), []);

  return visit.setReason;
}
