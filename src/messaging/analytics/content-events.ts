/** What a person does with artworks, artcasts and catalogues besides looking at them. */
import type { Artwork, Tag } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getUnsortedChannelAWs } from '@/models/channel-artworks';
import { changeUserProperties, type EventProperties } from '@/platform/analytics';

import { logAnalyticsEvent } from './log-analytics-event';
import {
  ANALYTICS_EVENTS as EVENT,
  ANALYTICS_EVENTS_PROPERTIES as PROPERTY,
  ANALYTICS_USER_PROPERTIES as USER,
  ENTITIES,
  PLAYLIST_ORIGINS,
  SHARE_ORIGINS,
} from './names';
import {
  genreNameOf,
  getACAnalyticsPayload,
  getAWAnalyticsPayload,
  getCTAnalyticsPayload,
  whenGiven,
} from './payloads';

/** What an event is about: "Artwork", "Devozor" or "Catalog". */
export type Entity = (typeof ENTITIES)[keyof typeof ENTITIES];

/**
 * Additions and removals have counters of their own that only go up, so neither tells how many
 * works are on the wishlist now.
 */
export function logAddToWishlist(artwork: Artwork, origin: string): void {
  changeUserProperties({ add: { [USER.NUMBER_OF_TIMES_ADDED_TO_WISHLIST]: 1 } });
  logAnalyticsEvent(EVENT.ADD_TO_WISHLIST, { ...getAWAnalyticsPayload(artwork), [PROPERTY.ORIGIN]: origin });
}

export function logRemoveFromWhishlist(artwork: Artwork, origin: string): void {
  changeUserProperties({ add: { [USER.NUMBER_OF_TIMES_REMOVED_FROM_WISHLIST]: 1 } });
  logAnalyticsEvent(EVENT.REMOVE_FROM_WISHLIST, {
    ...getAWAnalyticsPayload(artwork),
    [PROPERTY.ORIGIN]: origin,
  });
}

/**
 * Describes one item, with the name of its artist or its creator. Any entity other than an artwork
 * is read from `channel`; a missing record leaves the names undefined and does not throw.
 */
function playlistItem(
  entity: Entity,
  channel: Channel | null | undefined,
  artwork?: Artwork,
): EventProperties {
  return entity === ENTITIES.ARTWORK
    ? {
        [PROPERTY.TYPE]: entity,
        [PROPERTY.ITEM_NAME]: artwork?.title,
        [PROPERTY.ARTIST_NAME]: artwork?.artist?.display_name,
      }
    : {
        [PROPERTY.TYPE]: entity,
        [PROPERTY.ITEM_NAME]: channel?.name,
        [PROPERTY.CREATOR_NAME]: channel?.creator?.display_name,
      };
}

/** The queue adds artworks of any origin, so it names no item. */
export function logAddToPlaylist(
  origin: string,
  entity: Entity,
  channel: Channel | null | undefined,
  artworks: Artwork[],
): void {
  // Rises by one for each call, however many artworks are added; their number goes into the event.
  changeUserProperties({ add: { [USER.NUMBER_OF_TIMES_ADDED_TO_PLAYLIST]: 1 } });
  // For the queue the condition is false, and spreading false adds nothing. For other origins the
  // first artwork stands for the item if the entity is an artwork; with an empty list its title is
  // undefined.
  logAnalyticsEvent(EVENT.ADD_TO_PLAYLIST, {
    [PROPERTY.ORIGIN]: origin,
    [PROPERTY.NUMBER_OF_ARTWORKS_TO_ADD]: artworks.length,
    ...(origin !== PLAYLIST_ORIGINS.QUEUE_CTA && playlistItem(entity, channel, artworks[0])),
  });
}

export function logCreatePlaylist(): void {
  logAnalyticsEvent(EVENT.CREATE_NEW_PLAYLIST);
}

/**
 * Ties each type to the record that belongs to it. As the rest parameters of `logShare`, a pair
 * such as "Artwork" with a channel does not compile.
 */
type SharedItem =
  | [type: typeof ENTITIES.ARTWORK, item: Artwork]
  | [type: typeof ENTITIES.ARTCAST | typeof ENTITIES.CATALOG, item: Channel];

/**
 * Chooses the event payload and the user property in one place, so that they always concern the
 * same kind of record. Checking `type` narrows `item` as well, because both come from one tuple;
 * after artworks and artcasts only catalogues remain.
 */
function describeShared([type, item]: SharedItem): [
  payload: EventProperties,
  shared: Record<string, string>,
] {
  if (type === ENTITIES.ARTWORK) return [getAWAnalyticsPayload(item), { [USER.ARTWORKS_SHARED]: item.title }];
  return type === ENTITIES.ARTCAST
    ? [getACAnalyticsPayload(item), { [USER.DEVOZOR_SHARED]: item.name }]
    : [getCTAnalyticsPayload(item), { [USER.CATALOG_SHARED]: item.name }];
}

export function logShare(origin: string, ...shared: SharedItem): void {
  const [payload, postInsert] = describeShared(shared);
  // The QR code counts as sharing in person, and any other origin as sharing on social media.
  const counter =
    origin === SHARE_ORIGINS.SHARE_QR
      ? USER.NUMBER_OF_TIMES_SHARED_PHISICALLY
      : USER.NUMBER_OF_TIMES_SHARED_SOCIALLY;
  changeUserProperties({ add: { [counter]: 1 }, postInsert });
  // `shared[0]` is the entity name, which callers pass first. The payload is spread last, so it
  // would win over the origin or the content type if it had the same key.
  logAnalyticsEvent(EVENT.SHARE, {
    [PROPERTY.ORIGIN]: origin,
    [PROPERTY.CONTENT_TYPE]: shared[0],
    ...payload,
  });
}

export function logShareAccount(accountType: string): void {
  logAnalyticsEvent(EVENT.SHARE_ACCOUNT, { [PROPERTY.ACCOUNT_TYPE]: accountType });
}

export function logSubscribeToArtcast(artcast: Channel, origin?: string | null): void {
  changeUserProperties({ postInsert: { [USER.SUBSCRIBED_ARTCASTS]: artcast.name } });
  logAnalyticsEvent(EVENT.SUBSCRIBE_TO_DEVOZOR, {
    ...getACAnalyticsPayload(artcast),
    ...whenGiven({ [PROPERTY.ORIGIN]: origin }),
  });
}

/**
 * The origin is passed on as it is, so it can be null or undefined here, whereas
 * `logSubscribeToArtcast` sends it through `whenGiven`.
 */
export function logBuyArtwork(artwork: Artwork, origin?: string | null): void {
  changeUserProperties({ postInsert: { [USER.ARTWORKS_BOUGHT]: artwork.title } });
  logAnalyticsEvent(EVENT.BUY_ARTWORK, { ...getAWAnalyticsPayload(artwork), [PROPERTY.ORIGIN]: origin });
}

/**
 * Visibility is reported as "On" or "Off" in the edit events, unlike the "True" and "False" of the
 * other flags.
 */
const onOff = (value: boolean) => (value ? 'On' : 'Off');
/**
 * Two tags, "sea" and "night", become "sea, night". Missing tags and an empty list both give an
 * empty text.
 */
const keywords = (tags: Tag[] = []) => tags.map(({ text }) => text).join(', ');

/** Logged when the editor opens, before any change. */
export function logEditArtwork(origin: string, artwork: Artwork): void {
  // As this runs when the editor opens, the counter and the title also cover edits that are given
  // up later.
  changeUserProperties({
    add: { [USER.NUMBER_OF_TIMES_EDITED_ARTWORKS]: 1 },
    postInsert: { [USER.ARTWORKS_EDITED]: artwork.title },
  });
  logAnalyticsEvent(EVENT.EDIT_ARTWORK, {
    [PROPERTY.ORIGIN]: origin,
    [PROPERTY.ARTWORK_NAME]: artwork.title,
    [PROPERTY.ARTIST_NAME]: artwork.artist?.display_name,
    [PROPERTY.ARTWORK_VISIBILITY]: onOff(artwork.visible),
    ...whenGiven({
      [PROPERTY.GENRE]: genreNameOf(artwork.extra_metadata?.style),
      [PROPERTY.KEYWORDS]: keywords(artwork.tags),
    }),
  });
}

/**
 * Builds the payload for artcasts and catalogues alike. Only the key of the name differs, so the
 * caller passes it as `nameProperty`.
 */
function editedChannel(origin: string, nameProperty: string, channel: Channel): EventProperties {
  // The number and the titles below come from this one list, so they agree with each other.
  const artworks = getUnsortedChannelAWs(channel);
  return {
    [PROPERTY.ORIGIN]: origin,
    [nameProperty]: channel.name,
    [PROPERTY.CREATOR_NAME]: channel.creator?.display_name,
    [PROPERTY.CHANNEL_VISIBILITY]: onOff(channel.visible),
    [PROPERTY.NUMBER_OF_ARTWORKS_INCLUDED]: artworks.length,
    [PROPERTY.ARTWORKS_INCLUDED]: artworks.map(({ title }) => title),
    ...whenGiven({
      [PROPERTY.PRIMARY_GENRE]: genreNameOf(channel.genre),
      [PROPERTY.SECONDARY_GENRE]: genreNameOf(channel.secondary_genre),
      [PROPERTY.KEYWORDS]: keywords(channel.tags),
    }),
  };
}

/**
 * Counts and names artcasts apart from catalogues, as `logEditCatalog` has its own event and user
 * properties; only the payload is shared.
 */
export function logEditArtcast(origin: string, artcast: Channel): void {
  changeUserProperties({
    add: { [USER.NUMBER_OF_TIMES_EDITED_ARTCASTS]: 1 },
    postInsert: { [USER.ARTCASTS_EDITED]: artcast.name },
  });
  logAnalyticsEvent(EVENT.EDIT_DEVOZOR, editedChannel(origin, PROPERTY.DEVOZOR_NAME, artcast));
}

export function logEditCatalog(origin: string, catalog: Channel): void {
  changeUserProperties({
    add: { [USER.NUMBER_OF_TIMES_EDITED_CATALOGS]: 1 },
    postInsert: { [USER.CATALOGS_EDITED]: catalog.name },
  });
  logAnalyticsEvent(EVENT.EDIT_CATALOG, editedChannel(origin, PROPERTY.CATALOG_NAME, catalog));
}

export function logUpload(target: string): void {
  logAnalyticsEvent(EVENT.UPLOAD, { [PROPERTY.TARGET]: target });
}
