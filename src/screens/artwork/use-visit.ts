import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { logViewArtworkInfo } from '@/messaging/analytics/info-page-events';
import { ANALYTICS_ORIGINS, LEAVE_ORIGINS } from '@/messaging/analytics/names';
import { getNavigationOrigin } from '@/messaging/analytics/navigation-origin';

import type { OpenedArtwork } from './opened-artwork';
import { Visit } from './visit';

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
 * Reports each visit of the page: one while the screen shows, the page is the one in front, and the app is open.
 * Gives what tells why the person is about to go.
 */
export function useVisit(opened: OpenedArtwork, isActive: boolean) {
  const isFocused = useIsFocused();
  const isAppOpen = useIsAppOpen();
  const [visit] = useState(() => new Visit());
  const wasLeftBy = useRef<'app' | 'screen' | 'page'>(undefined);
  const tab = useRef<string | null>(undefined);

  /** Another tab was in front, or a page above this one that has closed. */
  const originOfReturn = () => {
    const lastTab = tab.current;
    const ownTab = getNavigationOrigin({});
    return getNavigationOrigin({ isBack: !lastTab || lastTab === ownTab });
  };

  const begin = useEffectEvent(() => {
    const { artwork, channel, index, origin } = opened;
    const arrival = {
      app: () => ANALYTICS_ORIGINS.OPEN_APP,
      screen: originOfReturn,
      page: () => origin,
    }[wasLeftBy.current ?? 'page'];
    visit.begin(() =>
      logViewArtworkInfo({
        artwork,
        origin: arrival(),
        index: channel && index,
        marketOrder: channel?.market_order,
      }),
    );
  });
  const end = useEffectEvent(() => {
    if (!isAppOpen) {
      wasLeftBy.current = 'app';
      visit.setReason(LEAVE_ORIGINS.CLOSE_APP);
      visit.end();
    } else if (!isFocused) {
      wasLeftBy.current = 'screen';
      tab.current = getNavigationOrigin({});
      visit.end(tab.current);
    } else {
      wasLeftBy.current = 'page';
      visit.end(LEAVE_ORIGINS.SWIPE_ARTWORK);
    }
  });

  const isInView = isFocused && isActive && isAppOpen;
  useEffect(() => {
    if (isInView) begin();
    else end();
  }, [isInView]);
  // A closing screen hears of no change any more.
  useEffect(() => () => visit.end(LEAVE_ORIGINS.BACK), [visit]);

  return visit.setReason;
}
