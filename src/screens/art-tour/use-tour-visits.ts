import { useRef, useState } from 'react';

import { usePageVisit } from '@/hooks/use-page-visit';
import { logStartArtTour, logViewArtworkArtTourAnalytics } from '@/messaging/analytics/art-tour-events';
import { ANALYTICS_EVENTS } from '@/messaging/analytics/names';

import type { TourWork } from '@/models/art-tour-params';
import { isVideoInArtTour } from '@/view-models/artwork-media';

/** One visit of a tour: from its first page until the user leaves, whatever the order of the events. */
export class TourSession {
  private end?: (worksViewed: number) => void;
  private worksViewed = 1;
  private isWorkInView = false;
  private isLeft = false;

  begin(origin?: string | null) {
    this.end ??= logStartArtTour(origin);
  }

  countPage() {
    this.worksViewed += 1;
  }

  viewWork(origin?: string | null) {
    this.begin(origin);
    this.isWorkInView = true;
  }

  leaveWork() {
    this.isWorkInView = false;
    if (this.isLeft) this.finish();
  }

  /** Waits for the last work's visit to end: a closing screen unmounts before its pages. */
  finish() {
    this.isLeft = this.isWorkInView;
    if (this.isLeft) return;
    this.end?.(this.worksViewed);
    this.end = undefined;
    this.worksViewed = 1;
  }
}

export function useTourSession(origin?: string) {
  const [session] = useState(() => new TourSession());
  usePageVisit({
    logView: (arrivedFrom) => {
      session.begin(arrivedFrom);
      return () => session.finish();
    },
    leaveEvent: ANALYTICS_EVENTS.END_ART_TOUR_MODE_SESSION,
    origin,
  });
  return session;
}

interface WorkVisit {
  work: TourWork;
  index: number;
  isCurrent: boolean;
  origin?: string;
  session: TourSession;
}

/** Returns the callback that counts a film's played seconds; pictures count by time on screen. */
export function useWorkVisit({ work, index, isCurrent, origin, session }: WorkVisit) {
  const played = useRef<number>(undefined);
  usePageVisit({
    logView: (arrivedFrom) => {
      session.viewWork(arrivedFrom);
      const { channel } = work;
      const leave = logViewArtworkArtTourAnalytics({
        artwork: work,
        origin: arrivedFrom,
        artcastName: channel?.name,
        marketOrder: channel?.market_order,
        ...(channel && { index }),
      });
      const startedAt = Date.now();
      // Films count by seconds played.
      played.current = isVideoInArtTour(work) ? 0 : undefined;
      return () => {
        leave({ totalDuration: played.current ?? Math.floor((Date.now() - startedAt) / 1000) });
        session.leaveWork();
      };
    },
    leaveEvent: ANALYTICS_EVENTS.LEAVE_ARTWORK_ART_TOUR,
    origin,
    isInFront: isCurrent,
  });
  return (seconds: number) => {
    played.current = (played.current ?? 0) + seconds;
  };
}
