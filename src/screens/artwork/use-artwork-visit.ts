import { usePageVisit } from '@/hooks/use-page-visit';
import { logViewArtworkInfo } from '@/messaging/analytics/info-page-events';
import { ANALYTICS_EVENTS } from '@/messaging/analytics/names';

import type { OpenedArtwork } from './opened-artwork';

/** Logs each visit of the work's page; returns the setter for the reason of leaving. */
export const useArtworkVisit = ({ artwork, channel, index, origin }: OpenedArtwork, isActive: boolean) =>
  usePageVisit({
    logView: (visitOrigin) =>
      logViewArtworkInfo({
        artwork,
        origin: visitOrigin,
        index: channel && index,
        marketOrder: channel?.market_order,
      }),
    leaveEvent: ANALYTICS_EVENTS.LEAVE_ARTWORK_INFO,
    origin,
    isInFront: isActive,
  });
