/** The properties of every event about an artwork, an artcast or a catalogue. */
import type { Artwork } from '@/models/artwork';
import { fileTypes, genreTypes, type CodeOption } from '@/models/artwork-codes';
import type { Channel } from '@/models/channel';
import { getUnsortedChannelAWs } from '@/models/channel-artworks';
import type { EventProperties } from '@/platform/analytics';
import { store } from '@/store/store';

import { ANALYTICS_EVENTS_PROPERTIES as PROPERTY } from './names';

/** "True" and "False"; anything else as text, its first letter in upper case. */
export function transformBoolean(value: unknown): string | undefined {
  // This check has to come before the conversion, because String(undefined) would turn a missing
  // flag into the text "Undefined". The undefined that comes back lets dropAbsent remove the
  // property, so an unknown flag stays distinct from one that is "False".
  if (value === undefined || value === null) return undefined;
  // As text, false becomes a value that is not empty, so a filter on truthiness would keep "False"
  // where it would drop the raw false.
  const text = String(value);
  // Only the first character changes: true gives "True", and "aBC" gives "ABC". An empty text
  // stays empty, since both charAt(0) and slice(1) then give an empty text.
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/**
 * Finds the label of a code by walking the list; the first match wins. A code that isn't in the
 * list gives undefined rather than the raw code, and the payload builders then leave the property
 * out.
 */
const textOf = (options: readonly CodeOption[], code?: string) => options.find(({ id }) => id === code)?.text;

/**
 * Shared by the artwork payload, which passes the style code, and the channel payload, which
 * passes a primary and a secondary genre code.
 */
export const genreNameOf = (code?: string) => textOf(genreTypes, code);

/**
 * The user is read from the store at the moment of the call, so the answer belongs to whoever is
 * the current user when the payload is built. The check for undefined matters when both ids are
 * missing: undefined === undefined would otherwise report "True" for a content item without an
 * owner. A missing id therefore gives "False", not undefined, and the property stays in the
 * payload.
 */
const isMe = (userId?: number) =>
  transformBoolean(userId !== undefined && store.getState().userData.id === userId);

/** Leaves out what is absent, empty, zero or false. */
export const whenGiven = (properties: EventProperties): EventProperties =>
  Object.fromEntries(Object.entries(properties).filter(([, value]) => value));

/** Counted from 1; empty for an artwork that is in no list. */
export const positionInList = (index?: number): EventProperties =>
  typeof index === 'number' ? { [PROPERTY.POSITION_IN_LIST]: index + 1 } : {};

/**
 * The milder filter beside whenGiven: it removes null, undefined and empty text but keeps 0 and
 * false. The loose comparison with null is deliberate in effect, as it covers undefined too. Empty
 * arrays also pass, so a caller that doesn't want them must leave them out itself.
 */
const dropAbsent = (properties: EventProperties): EventProperties =>
  Object.fromEntries(Object.entries(properties).filter(([, value]) => value != null && value !== ''));

/**
 * Builds the description of an artwork that other events spread into their own properties. Two
 * filters work together: the outer dropAbsent applies to everything, and the inner whenGiven also
 * removes zeros from the few properties where zero says nothing. With a price of 0 and a width of
 * 0, "Price" is left out while "Resolution X" is sent as 0.
 */
export function getAWAnalyticsPayload(artwork?: Artwork | null): EventProperties {
  // An empty object can be spread without effect, so callers such as logStartCasting may pass a
  // null artwork without a check of their own.
  if (!artwork) return {};
  const { artist, uploader, file_metadata: file } = artwork;
  // Most flags are left out when the artwork doesn't have them, but is_purchased goes through a
  // double negation first, so a missing one is reported as "False". The year is the second part of
  // a date written with slashes: "05/2021" gives "2021", and a text without a slash gives
  // undefined, which drops the property.
  return dropAbsent({
    [PROPERTY.ARTIST_NAME]: artist?.display_name,
    [PROPERTY.ARTWORK_NAME]: artwork.title,
    [PROPERTY.MEDIA_CATEGORY]: artwork.category,
    [PROPERTY.FILE_TYPE]: textOf(fileTypes, file?.media_type),
    [PROPERTY.RESOLUTION_X]: file?.width,
    [PROPERTY.RESOLUTION_Y]: file?.height,
    [PROPERTY.ARTWORK_ID]: artwork.id,
    [PROPERTY.UPLOADER_NAME]: uploader?.display_name,
    [PROPERTY.UPLOADER_ID]: uploader?.user_id,
    [PROPERTY.IS_FEATURED]: transformBoolean(artwork.featured),
    [PROPERTY.IS_IN_WISHLIST]: transformBoolean(artwork.in_wishlist),
    [PROPERTY.IS_ACCEPTED]: transformBoolean(artwork.is_accepted),
    [PROPERTY.IS_ADDED]: transformBoolean(artwork.is_added),
    [PROPERTY.IS_APPRICIATED]: transformBoolean(artwork.is_appreciated),
    [PROPERTY.IS_CONSIGNEE]: transformBoolean(artwork.is_consignee),
    [PROPERTY.IS_LOANED]: transformBoolean(artwork.is_loaned),
    [PROPERTY.IS_PURCHASED]: transformBoolean(!!artwork.is_purchased),
    [PROPERTY.IS_RENTED]: transformBoolean(artwork.is_rented),
    [PROPERTY.YEAR]: artwork.creation_date?.split('/')[1],
    ...whenGiven({
      [PROPERTY.CURRENCY]: artwork.currency,
      [PROPERTY.FPS]: file?.video_fps,
      [PROPERTY.PRICE]: artwork.price,
      [PROPERTY.LIMITED_EDITION_OF]: artwork.total_copies,
      [PROPERTY.GENRE]: genreNameOf(artwork.extra_metadata?.style),
    }),
    [PROPERTY.IS_UPLOADER]: isMe(uploader?.user_id),
  });
}

/** Artcasts and catalogues have the same four properties under different names. */
interface ChannelNames {
  /**
   * The four fields hold property names, not values: getChannelPayload uses them as computed keys.
   * This one is the key for the channel's own name.
   */
  name: string;
  id: string;
  /**
   * Filled from is_subscribed for both kinds, although the key differs: "Is Subscribed" for an
   * artcast and "Is Added" for a catalogue.
   */
  subscribed: string;
  /**
   * Key for the number of artworks; it is absent from the payload, not 0, when the channel has
   * none.
   */
  count: string;
}

/**
 * The common builder behind the artcast and catalogue payloads. The kind of channel isn't looked
 * at here, so the caller's choice of names alone decides which keys appear, and a new shared
 * property needs to be added only once.
 */
function getChannelPayload(channel: Channel, names: ChannelNames): EventProperties {
  // Read once so that the titles, the count and the artists all describe the same list.
  const artworks = getUnsortedChannelAWs(channel);
  // The artist's name is preferred, and the creator's is used when it is missing or empty. An
  // artwork with neither yields an empty array, which flatMap flattens away, so no blank names
  // reach the list.
  const artists = artworks.flatMap(
    ({ artist, creator }) => artist?.display_name || creator?.display_name || [],
  );
  // An empty list makes the spread operand 0, and spreading a number adds no keys; that is how the
  // list properties vanish for an empty channel. Artists are made unique but titles are not: three
  // artworks by A, B and A give three titles, a count of 3 and the artists A and B. The count thus
  // equals the number of titles, not of artists.
  return dropAbsent({
    [PROPERTY.CREATOR_NAME]: channel.creator?.display_name,
    [names.name]: channel.name,
    [PROPERTY.IS_FEATURED]: transformBoolean(channel.featured),
    [names.subscribed]: transformBoolean(channel.is_subscribed),
    [PROPERTY.IS_VISIBLE]: transformBoolean(channel.visible),
    [names.id]: channel.id,
    ...(artworks.length && {
      [PROPERTY.ARTWORKS_INCLUDED]: artworks.map(({ title }) => title),
      [names.count]: artworks.length,
    }),
    ...(artists.length && { [PROPERTY.ARTISTS_INCLUDED]: [...new Set(artists)] }),
    ...whenGiven({
      [PROPERTY.CURATOR_NAME]: channel.curated_by,
      [PROPERTY.PRIMARY_GENRE]: genreNameOf(channel.genre),
      [PROPERTY.SECONDARY_GENRE]: genreNameOf(channel.secondary_genre),
    }),
    [PROPERTY.IS_CREATOR]: isMe(channel.creator?.user_id),
  });
}

/**
 * Expects an artcast; the type of the channel isn't checked, so a catalogue passed here would be
 * reported under the "Devozor" keys.
 */
export const getACAnalyticsPayload = (artcast: Channel) =>
  getChannelPayload(artcast, {
    name: PROPERTY.DEVOZOR_NAME,
    id: PROPERTY.DEVOZOR_ID,
    subscribed: PROPERTY.IS_SUBSCRIBED,
    count: PROPERTY.NUMBER_OF_ARTWORKS_IN_DEVOZOR,
  });

/**
 * The catalogue counterpart, with the same precondition. Its is_subscribed value goes out as "Is
 * Added", a key that artwork payloads use too, there filled from is_added.
 */
export const getCTAnalyticsPayload = (catalog: Channel) =>
  getChannelPayload(catalog, {
    name: PROPERTY.CATALOG_NAME,
    id: PROPERTY.CATALOG_ID,
    subscribed: PROPERTY.IS_ADDED,
    count: PROPERTY.NUMBER_OF_ARTWORKS_IN_CATALOG,
  });
