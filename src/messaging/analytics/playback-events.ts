/*
 * Logs what happens around playback: starts and stops, player controls, selection, casting and
 * additions to the queue, and updates the counters kept on the person alongside. A playback begins
 * in logArtworkPlay, which hands back a function that remembers the artwork and channel and passes
 * the final summary to logArtworkStop. Both ends build their common part with playbackProperties,
 * so the start and stop events describe the playback under the same keys. The module holds no
 * changing state of its own: a start and its end are tied together only by that returned function,
 * or by a caller that passes a full summary to logArtworkStop. Casting and queue events reuse the
 * payload builders for artworks and channels.
 */
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getUnsortedChannelAWs } from '@/models/channel-artworks';
import { changeUserProperties, type EventProperties } from '@/platform/analytics';

import type { Entity } from './content-events';
import { logAnalyticsEvent, productPlatform } from './log-analytics-event';
import {
  ANALYTICS_EVENTS as EVENT,
  ANALYTICS_EVENTS_PROPERTIES as PROPERTY,
  ANALYTICS_USER_PROPERTIES as USER,
  ENTITIES,
} from './names';
import {
  getACAnalyticsPayload,
  getAWAnalyticsPayload,
  getCTAnalyticsPayload,
  transformBoolean,
  whenGiven,
} from './payloads';

/**
 * Storage key of the stop event that is saved when the app goes to the background. The next start logs and
 * removes every entry whose key contains it; the preview on an artwork's page adds its screen's key.
 */
export const STOP_EVENT_KEY = 'stopEventKey';

/**
 * What the start and the stop event have in common. The trigger is kept out because only the start
 * event reports it.
 */
interface Playback {
  /**
   * Supplies the artwork properties of both events, and its title is what the person's lists of
   * played and completed artworks receive.
   */
  artwork: Artwork;
  /** What it played from. */
  channel?: Channel | null;
  /**
   * Not filtered when missing: playbackProperties then holds the key with an undefined value, and
   * the same goes for appState.
   */
  origin?: string;
  appState?: string;
  /**
   * For this flag and the two below, false is logged as "False", while an unset one becomes
   * undefined; pass false only when the state is known.
   */
  fullscreen?: boolean;
  loopEnabled?: boolean;
  castingDeviceConnected?: boolean;
}

/** The summary of one playback of one artwork. Times are in seconds. */
export interface StopPlayingEvent extends Playback {
  /** The artwork's length. */
  duration: number;
  /** The time that it actually played. */
  totalDuration: number;
  /** The furthest position. */
  playedDuration: number;
  /**
   * Reported as given. It has no influence on "Is Completed", which follows from playedDuration
   * and duration alone.
   */
  loopsNumber: number;
  /**
   * Passed through unchanged as "Stop Reason"; the type accepts any text, so using one of
   * PLAYER_STOP_REASONS is up to the caller.
   */
  stopReason: string;
}

/**
 * Gives just the name and id of the channel, unlike the full channel payloads with their lists of
 * titles and artists, because here the channel is only the context of an artwork. Without a
 * channel nothing is added to the event.
 */
function channelProperties(channel?: Channel | null): EventProperties {
  if (!channel) return {};
  // Only 'AC' selects the "Devozor" keys; a channel of any other type is reported under the
  // catalogue keys.
  return channel.type === 'AC'
    ? { [PROPERTY.DEVOZOR_NAME]: channel.name, [PROPERTY.DEVOZOR_ID]: channel.id }
    : { [PROPERTY.CATALOG_NAME]: channel.name, [PROPERTY.CATALOG_ID]: channel.id };
}

/**
 * The artwork payload has already dropped its absent values, but the properties written directly
 * here are not filtered and may be undefined. The keys of the spread parts don't overlap with the
 * others, so their order doesn't affect the values.
 */
const playbackProperties = (playback: Playback): EventProperties => ({
  [PROPERTY.ORIGIN]: playback.origin,
  [PROPERTY.APP_STATE]: playback.appState,
  ...getAWAnalyticsPayload(playback.artwork),
  ...channelProperties(playback.channel),
  [PROPERTY.IS_FULLSCREEN]: transformBoolean(playback.fullscreen),
  [PROPERTY.IS_LOOP_ENABLED]: transformBoolean(playback.loopEnabled),
  [PROPERTY.IS_CASTING_DEVICE_CONNECTED]: transformBoolean(playback.castingDeviceConnected),
});

/** Returns the function that logs the end of this playback. Call it once. */
export function logArtworkPlay({ trigger, ...playback }: Playback & { trigger: string }) {
  // The trigger has been taken out by the rest pattern, so it can't leak into the shared
  // properties. Artwork and channel are picked out for the returned function; origin, app state
  // and the flags are not remembered, so the summary has to bring the values that hold at the end.
  const { artwork, channel } = playback;
  // A start counts as a play however little is played afterwards. Completion is counted
  // separately, in logArtworkStop.
  changeUserProperties({
    postInsert: {
      [USER.ARTWORKS_PLAYED]: artwork.title,
      [USER.PRODUCT_PLATFORMS_USED]: productPlatform,
    },
    add: { [USER.NUMBER_OF_TIMES_PLAYED_ARTWORK]: 1 },
  });
  logAnalyticsEvent(EVENT.PLAY_ARTWORK, {
    [PROPERTY.PLAYING_TRIGGER]: trigger,
    ...playbackProperties(playback),
  });
  // The summary is spread last, so an artwork or channel given in it replaces the remembered one,
  // and even an explicit undefined channel does. The type makes those two optional while the
  // times, the loops and the stop reason stay required.
  return (summary: Omit<StopPlayingEvent, 'artwork' | 'channel'> & Partial<StopPlayingEvent>) =>
    logArtworkStop({ artwork, channel, ...summary });
}

/** Reaching the last whole second counts as the end. */
function playedPercent({ playedDuration, duration }: StopPlayingEvent): number {
  // The lower bound of 1 prevents a division by zero for artworks shorter than a second: a length
  // of 0.6 rounds down to 0 and is then treated as 1.
  const wholeSeconds = Math.max(Math.floor(duration), 1);
  // The position is rounded up and the length down, so a position in the last whole second is
  // enough. With a length of 10.7 the divisor is 10: a position of 9.2 becomes 10 and gives 100,
  // while 8.9 becomes 9 and gives 90. At the very end 10.7 becomes 11, which would be 110 percent,
  // hence the cap.
  return Math.min(Math.floor((Math.ceil(playedDuration) / wholeSeconds) * 100), 100);
}

/**
 * Takes a complete summary, artwork included, so it can also be called without the function from
 * logArtworkPlay, as long as the caller has kept all the values.
 */
export function logArtworkStop(summary: StopPlayingEvent): void {
  // Worked out once, so that the logged percentage, the completion flag and the person's counters
  // can't disagree.
  const percent = playedPercent(summary);
  // Equality is enough because playedPercent never exceeds 100. A rounded-down 99 doesn't count as
  // completed.
  const isCompleted = percent === 100;
  // Spreading false adds nothing, so an unfinished playback updates only the platform; a completed
  // one also records the title and raises the completion counter by 1.
  changeUserProperties({
    postInsert: {
      [USER.PRODUCT_PLATFORMS_USED]: productPlatform,
      ...(isCompleted && { [USER.ARTWORKS_COMPLETED]: summary.artwork.title }),
    },
    ...(isCompleted && { add: { [USER.NUMBER_OF_TIMES_COMPLETED_ARTWORKS]: 1 } }),
  });
  // The times are rounded to the nearest second here, unlike in the percentage: an artwork of 10.7
  // seconds is logged with a length of 11, although its percentage was worked out against 10. The
  // percentage goes out as text with its sign, such as "90%", not as a number.
  logAnalyticsEvent(EVENT.STOP_PLAYING, {
    [PROPERTY.ARTWORK_DURATION]: Math.round(summary.duration),
    [PROPERTY.TOTAL_PLAYBACK_DURATION]: Math.round(summary.totalDuration),
    [PROPERTY.PLAYED_DURATION]: `${percent}%`,
    [PROPERTY.NUMBER_OF_COMPLETED_LOOPS]: summary.loopsNumber,
    [PROPERTY.IS_COMPLETED]: transformBoolean(isCompleted),
    [PROPERTY.STOP_REASON]: summary.stopReason,
    ...playbackProperties(summary),
  });
}

/**
 * One use of a control, as the player or the queue reports it. None of it is remembered between
 * calls.
 */
interface PlayerAct {
  action: string;
  /**
   * Becomes the text "Paused" or "Playing". The value is reported as given, so the caller decides
   * which moment it describes.
   */
  paused: boolean;
  playerType: string;
  /**
   * When missing or empty, the "Player Mode" key is left out altogether, whereas missing times
   * leave their keys with undefined values.
   */
  playerMode?: string;
  /** Both in seconds, given together or not at all. */
  currentTime?: number;
  /**
   * Needed for the remaining time only; the length itself isn't part of the event.
   */
  duration?: number;
}

/** Logs every use of a control, in either player and in the queue. */
export function logActOnPlayer({
  action,
  paused,
  playerType,
  playerMode,
  currentTime,
  duration,
}: PlayerAct): void {
  // Compared with undefined rather than tested for truth, because position 0 is a real position
  // and must be logged as 0.
  const elapsed = currentTime === undefined ? undefined : Math.floor(currentTime);
  // Both times are whole seconds that add up to the rounded-down length: at 3.9 of 10.7 seconds
  // the elapsed time is 3 and the remaining time is 10 - 3 = 7. Subtracting the already rounded
  // value is what keeps the sum exact.
  logAnalyticsEvent(EVENT.ACT_ON_PLAYER, {
    [PROPERTY.ACTION]: action,
    [PROPERTY.PLAYER_STATUS]: paused ? 'Paused' : 'Playing',
    [PROPERTY.PLAYER_TYPE]: playerType,
    ...whenGiven({ [PROPERTY.PLAYER_MODE]: playerMode }),
    [PROPERTY.TIME_ELAPSED]: elapsed,
    [PROPERTY.TIME_REMAINING]: duration === undefined ? undefined : Math.floor(duration) - (elapsed ?? 0),
  });
}

/**
 * Logs the answer to the question, whichever it was, so a cancelled close is an event too. No
 * property of the person changes.
 */
export function logConfirmClosePlayer(action: string): void {
  logAnalyticsEvent(EVENT.CONFIRM_CLOSE_PLAYER, { [PROPERTY.ACTION]: action });
}

/**
 * The count is the caller's and is logged as it comes, so 0 is kept as well.
 */
export function logSelectArtworks(action: string, count: number): void {
  logAnalyticsEvent(EVENT.SELECT_ARTWORKS, {
    [PROPERTY.ACTION]: action,
    [PROPERTY.NUMBER_OF_ARTWORKS_SELECTED]: count,
  });
}

/** The queue that goes to a display: loose artworks, then whole channels. */
export function logStartCasting(
  artwork: Artwork | null | undefined,
  channel: Channel | null | undefined,
  queue: { artworks: Artwork[]; channels: Channel[] },
  origin: string,
): void {
  // Titles are not made unique, so an artwork that is queued on its own and also belongs to a
  // queued channel appears twice. Two loose artworks and a channel of three give five titles, and
  // "Items in Queue" is then 5: it counts artworks, not queue entries.
  const titles = [...queue.artworks, ...queue.channels.flatMap(getUnsortedChannelAWs)].map(
    ({ title }) => title,
  );
  // The artwork and channel describe what the cast was started from, and either may be null; its
  // properties are then simply missing. Only the channel's name is added, without its id, and a
  // channel that is neither 'AC' nor 'CT' adds nothing.
  logAnalyticsEvent(EVENT.START_CASTING, {
    ...getAWAnalyticsPayload(artwork),
    [PROPERTY.ARTWORKS_IN_CASTING]: titles,
    [PROPERTY.ITEMS_IN_QUEUE]: titles.length,
    [PROPERTY.ORIGIN]: origin,
    ...(channel?.type === 'AC' && { [PROPERTY.DEVOZOR_NAME]: channel.name }),
    ...(channel?.type === 'CT' && { [PROPERTY.CATALOG_NAME]: channel.name }),
  });
  // Raised by 1 for each call, however many artworks the queue holds.
  changeUserProperties({ add: { [USER.NUMBER_OF_TIMES_CASTED]: 1 } });
}

/**
 * Describes the added item for logAddToQueue. The entity, not the channel's type, decides which
 * payload is built, so the two arguments have to match.
 */
function queuedItem(entity: Entity, channel?: Channel | null, artwork?: Artwork | null): EventProperties {
  // Checked before the channel, so a channel passed along with a single artwork is ignored. The
  // count of 1 is set even when the artwork itself is missing.
  if (entity === ENTITIES.ARTWORK)
    return { ...getAWAnalyticsPayload(artwork), [PROPERTY.NUMBER_OF_ARTWORKS_ADDED]: 1 };
  // The event is still logged in this case, but with its origin and type only, and no number of
  // added artworks.
  if (!channel) return {};
  // The artcast payload serves every entity that isn't an artwork or a catalogue.
  const payload =
    entity === ENTITIES.CATALOG ? getCTAnalyticsPayload(channel) : getACAnalyticsPayload(channel);
  // An empty channel reports 0 here, although the payload leaves out its own count in that case.
  // For a catalogue of five, both "Number of Artworks in Catalog" and "Number of Artworks Added"
  // are 5.
  return { ...payload, [PROPERTY.NUMBER_OF_ARTWORKS_ADDED]: getUnsortedChannelAWs(channel).length };
}

/**
 * Pass the channel for an artcast or a catalogue and the artwork for a single artwork; the
 * argument that doesn't belong to the entity has no effect.
 */
export function logAddToQueue(
  origin: string,
  entity: Entity,
  channel?: Channel | null,
  artwork?: Artwork | null,
): void {
  // Counts additions, not artworks: adding a catalogue of twelve raises this by 1, while the event
  // below reports 12 as added.
  changeUserProperties({ add: { [USER.NUMBER_OF_TIMES_ADDED_TO_QUEUE]: 1 } });
  logAnalyticsEvent(EVENT.ADD_TO_QUEUE, {
    [PROPERTY.ORIGIN]: origin,
    [PROPERTY.TYPE]: entity,
    ...queuedItem(entity, channel, artwork),
  });
}
