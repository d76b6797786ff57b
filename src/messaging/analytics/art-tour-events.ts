/*
 * Logs visits to the art tour, the artworks viewed during them and changes of its mode. The
 * functions for a visit and for a view log the beginning at once and return another function for
 * the end, which the caller must keep and call later. A visit is timed here, while the length of a
 * view is measured by the caller.
 */
import type { Artwork } from '@/models/artwork';
import { changeUserProperties } from '@/platform/analytics';

import { logAnalyticsEvent, secondsSince } from './log-analytics-event';
import {
  ANALYTICS_EVENTS as EVENT,
  ANALYTICS_EVENTS_PROPERTIES as PROPERTY,
  ANALYTICS_USER_PROPERTIES as USER,
} from './names';
import { getAWAnalyticsPayload, positionInList, whenGiven } from './payloads';

/** Returns the function that logs the end of the visit, given the number of viewed artworks. */
export function logStartArtTour(origin?: string | null): (artworksViewed: number) => void {
  logAnalyticsEvent(EVENT.START_ART_TOUR_MODE_SESSION, whenGiven({ [PROPERTY.ORIGIN]: origin }));
  const start = Date.now();
  return (artworksViewed) => {
    const seconds = secondsSince(start);
    // At least 1 is used as the divisor, so a visit without any viewed artwork gives its whole
    // duration as the average instead of dividing by zero.
    logAnalyticsEvent(EVENT.END_ART_TOUR_MODE_SESSION, {
      [PROPERTY.DURATION]: seconds,
      [PROPERTY.NUMBER_OF_ARTWORKS_VIEWED]: artworksViewed,
      [PROPERTY.AVERAGE_TIME_SPENT_PER_ARTWORK]: Math.round(seconds / Math.max(artworksViewed, 1)),
    });
  };
}

interface ArtworkView {
  artwork: Artwork;
  artcastName?: string;
  /** Its place in the artcast. */
  index?: number;
  marketOrder?: number | string;
}

/**
 * Both the view and the leave event spread this, so the two describe the same place.
 */
const placeOf = ({ artcastName, index, marketOrder }: ArtworkView) => ({
  ...positionInList(index),
  ...whenGiven({ [PROPERTY.DEVOZOR_NAME]: artcastName, [PROPERTY.MARKET_ORDER]: marketOrder }),
});

/** Returns the function that logs the end of the view, given its duration in seconds. */
export function logViewArtworkArtTourAnalytics({
  origin,
  ...view
}: ArtworkView & { origin?: string | null }): (shown: { totalDuration: number }) => void {
  changeUserProperties({ add: { [USER.NUMBER_OF_ARTWORK_ART_TOUR_VIEWS]: 1 } });
  logAnalyticsEvent(EVENT.VIEW_ARTWORK_ART_TOUR, {
    [PROPERTY.TIME_OF_DAY]: new Date().getHours(),
    ...getAWAnalyticsPayload(view.artwork),
    ...whenGiven({ [PROPERTY.ORIGIN]: origin }),
    ...placeOf(view),
  });
  // `origin` was taken out of `view` in the parameter list, so the leave event does not carry it.
  return (shown) => logLeaveArtworkArtTourAnalytics({ ...view, ...shown });
}

/**
 * The duration may have fractions and is reported in whole seconds: 12.6 becomes 13.
 */
function logLeaveArtworkArtTourAnalytics(view: ArtworkView & { totalDuration: number }): void {
  logAnalyticsEvent(EVENT.LEAVE_ARTWORK_ART_TOUR, {
    ...getAWAnalyticsPayload(view.artwork),
    [PROPERTY.TOTAL_PLAYBACK_DURATION]: Math.round(view.totalDuration),
    ...placeOf(view),
  });
}

export function logChangeArtTourMode(from: string, to: string): void {
  logAnalyticsEvent(EVENT.CHANGE_ART_TOUR_MODE, { [PROPERTY.FROM]: from, [PROPERTY.TO]: to });
}
