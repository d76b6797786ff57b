/**
 * Visits of info pages. Each function returns the one that logs leaving the page, with the properties of the
 * visit merged in.
 */
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { changeUserProperties } from '@/platform/analytics';

import { logTimedAnalyticsEvent, type CloseEvent } from './log-analytics-event';
import {
  ANALYTICS_EVENTS as EVENT,
  ANALYTICS_EVENTS_PROPERTIES as PROPERTY,
  ANALYTICS_USER_PROPERTIES as USER,
} from './names';
import {
  getACAnalyticsPayload,
  getAWAnalyticsPayload,
  getCTAnalyticsPayload,
  positionInList,
  whenGiven,
} from './payloads';

interface ArtworkVisit {
  artwork: Artwork;
  origin?: string | null;
  /** Its place in the channel that it is shown in. */
  index?: number;
  marketOrder?: number | string;
}

/**
 * The properties are gathered once, when the page opens. The returned function keeps them, so
 * leaving can repeat the artwork, the origin and the hour of opening, even if the record has
 * changed since then.
 */
export function logViewArtworkInfo({ artwork, origin, index, marketOrder }: ArtworkVisit): CloseEvent {
  changeUserProperties({
    postInsert: { [USER.ARTWORKS_VIEWED]: artwork.title },
    add: { [USER.NUMBER_OF_ARTWORKS_INFO_PAGES_VIEWED]: 1 },
  });
  return logTimedAnalyticsEvent(EVENT.VIEW_ARTWORK_INFO, {
    [PROPERTY.TIME_OF_DAY]: new Date().getHours(),
    ...getAWAnalyticsPayload(artwork),
    ...whenGiven({ [PROPERTY.MARKET_ORDER]: marketOrder, [PROPERTY.ORIGIN]: origin }),
    ...positionInList(index),
  });
}

/**
 * Adds the name to the person's properties but, unlike for artworks, counts no page views and
 * reports no time of day.
 */
export function logViewArtcastInfo(artcast: Channel, origin?: string | null): CloseEvent {
  changeUserProperties({ postInsert: { [USER.ARTCASTS_VIEWED]: artcast.name } });
  return logTimedAnalyticsEvent(EVENT.VIEW_ARTCAST_INFO, {
    ...getACAnalyticsPayload(artcast),
    ...whenGiven({ [PROPERTY.ORIGIN]: origin }),
  });
}

/**
 * Someone who comes from "Hashtag" and leaves after 2.4 seconds gives a leave event with that
 * origin and a duration of 2, provided that the returned function is called without properties or
 * with `merge`.
 */
export function logViewCatalogInfo(catalog: Channel, origin?: string | null): CloseEvent {
  changeUserProperties({ postInsert: { [USER.CATALOGS_VIEWED]: catalog.name } });
  return logTimedAnalyticsEvent(EVENT.VIEW_CATALOG_INFO, {
    ...getCTAnalyticsPayload(catalog),
    ...whenGiven({ [PROPERTY.ORIGIN]: origin }),
  });
}
