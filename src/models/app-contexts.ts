/**
 * Where a card or a menu is shown. Only ever compared with these constants, never sent or parsed, so a value
 * that differs from its name does no harm.
 */
export const APP_CONTEXTS = {
  DISCOVER: {
    DISCOVER_FEATURED_ITEMS: 'DISCOVER_FEATURED_ITEMS',
    DISCOVER_FEATURED_ARTWORKS: 'DISCOVER_FEATURED_ARTWORKS',
    DISCOVER_LATEST_ARTWORKS: 'DISCOVER_LATEST_ARTWORKS',
    DISCOVER_ALL_ARTWORKS: 'DISCOVER_ALL_ARTWORKS',
    DISCOVER_FAVORITE_ARTWORKS: 'DISCOVER_FAVORITE_ARTWORKS',
    DISCOVER_ARTCASTS_RECOMMENDATION: 'DISCOVER_ARTCASTS_RECOMMENDATION',
  },
  STREAM: {
    STREAM_FEATURED_ARTCASTS: 'STREAM_FEATURED_ARTCASTS',
    STREAM_LATEST_ARTCASTS: 'STREAM_LATEST_ARTCASTS',
    STREAM_ALL_ARTCASTS: 'STREAM_ALL_ARTCAS',
  },
  COLLECT: {
    COLLECT_FEATURED_ARTWORKS: 'COLLECT_FEATURED_ARTWORKS',
    COLLECT_LATEST_ARTWORKS: 'COLLECT_LATEST_ARTWORKS',
    COLLECT_ALL_ARTWORKS: 'COLLECT_ALL_ARTWORKS',
    /** A list that the store keeps under a key of its own. */
    COLLECT_DYNAMIC_ARTWORKS: 'COLLECT_DYNAMIC_ARTWORKS',
  },
  MY_AREA: {
    MY_AREA_FAVORITE_ARTWORKS: 'MY_AREA_FAVORITE_ARTWORKS',
    MY_AREA_FAVORITE_MEMBERS: 'MY_AREA_FAVORITE_MEMBERS',
    MY_AREA_FAVORITE_GENRES: 'MY_AREA_FAVORITE_GENRES',
    MY_AREA_PORTFOLIO: 'MY_AREA_PORTFOLIO',
    MY_AREA_VAULT: 'MY_AREA_VAULT',
    MY_AREA_PLAYLISTS: 'MY_AREA_PLAYLISTS',
    MY_AREA_ARTCASTS: 'MY_AREA_ARTCASTS',
    MY_AREA_CATALOGS: 'MY_AREA_CATALOGS',
    MY_AREA_DISPLAYS: 'MY_AREA_DISPLAYS',
    /** The queue of the player inside the app. */
    MY_AREA_PLAYBACK_QUEUE: 'MY_AREA_PLAYBACK_QUEUE',
  },
  SEARCH: {
    SEARCH_ARTWORKS: 'SEARCH_ARTWORKS',
    SEARCH_DYNAMIC_ARTWORKS: 'SEARCH_DYNAMIC_ARTWORKS',
    SEARCH_ARTCASTS: 'SEARCH_ARTCASTS',
    SEARCH_CATALOGS: 'SEARCH_CATALOGS',
    SEARCH_MEMBERS: 'SEARCH_MEMBERS',
  },
  ART_TOUR: 'ART_TOUR',
  /** A member's page. */
  USER: {
    USER_ABOUT: 'USER_ABOUT',
    USER_ABOUT_ARTOWORKS: 'USER_ABOUT_ARTWORKS',
    USER_ABOUT_ARTCASTS: 'USER_ABOUT_ARTCASTS',
    USER_ABOUT_PLAYLISTS: 'USER_ABOUT_PLAYLISTS',
    USER_ABOUT_CATALOGS: 'USER_ABOUT_CATALOGS',
    USER_ARTWORKS: 'USER_ARTWORKS',
    USER_ARTCASTS: 'U/SER_ARTCASTS',
    USER_PLAYLISTS: 'USER_PLAYLISTS',
    USER_CATALOGS: 'USER_CATALOGS',
  },
} as const;

type ValueOf<T> = T extends string ? T : T[keyof T];
type Areas = typeof APP_CONTEXTS;

export type AppContext = { [Area in keyof Areas]: ValueOf<Areas[Area]> }[keyof Areas];

const PLAYLIST_CONTEXTS: readonly unknown[] = [
  APP_CONTEXTS.MY_AREA.MY_AREA_PLAYLISTS,
  APP_CONTEXTS.USER.USER_ABOUT_PLAYLISTS,
  APP_CONTEXTS.USER.USER_PLAYLISTS,
];

/** An artcast shown in one of these contexts is called a playlist. */
export const isPlaylistContext = (context: string | null | undefined) => PLAYLIST_CONTEXTS.includes(context);

const { MY_AREA_PLAYLISTS, MY_AREA_ARTCASTS, MY_AREA_CATALOGS } = APP_CONTEXTS.MY_AREA;
const OWN_CHANNELS: readonly unknown[] = [MY_AREA_PLAYLISTS, MY_AREA_ARTCASTS, MY_AREA_CATALOGS];

/** People manage their channels from their own lists only. */
export const isOwnChannelsContext = (context: string | undefined) => OWN_CHANNELS.includes(context);

/** `MY_AREA_ARTCASTS` lists saved artcasts, not own ones: they can't be deleted there. */
export const allowsDeletion = (context: string | undefined) =>
  isOwnChannelsContext(context) && context !== MY_AREA_ARTCASTS;
