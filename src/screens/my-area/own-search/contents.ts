/*
 * Describes the user's lists as records of one shape: how to load a list, which chips it offers
 * and which component shows its results. The `read` functions bring different API replies to
 * `items` with optional `sets`, and pass a failure on as undefined so that it differs from an
 * empty list. OWN_CONTENTS gives a record by the key of its chip, findContent by its app context.
 */
import type { ReactElement } from 'react';

import { getDevicesAndGroupsByUser } from '@/api/displays';
import {
  getArtcasts,
  getCatalogs,
  getFullPortfolio,
  getFullVault,
  getSubscribedArtcasts,
  getSubscribedCatalogs,
  getWishlist,
} from '@/api/own-content';
import { type AppContext, APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { isNamedGroup } from '@/models/display-groups';
import type { FilterChip } from '@/models/my-area-filters';
import {
  getSearchArtworkFilters,
  MY_AREA_CONTENT_KEYS,
  SEARCH_CHANNEL_FILTERS,
} from '@/models/my-area-search-filters';
import { translate } from '@/strings/translate';

import { ArtcastResults, ArtworkResults, CatalogResults, DisplayResults, type ResultsProps } from './results';
import type { SearchEntry } from './search-index';

interface Read<Item> {
  items: Item[];
  /**
   * Only the portfolio and the vault bring sets; for the other lists this stays undefined.
   */
  sets?: ArtworkSet[];
}

/** One of the user's own lists, loaded as a whole to be searched. */
export interface OwnContent<Item extends SearchEntry = SearchEntry> {
  context: AppContext;
  title: string;
  /** What its entries are called. */
  noun: string;
  /** Undefined if the request failed. */
  read(): Promise<Read<Item> | undefined>;
  /**
   * Gets what `read` delivered, because the chips for artworks depend on the loaded works and
   * sets. The channel lists ignore both arguments and offer fixed chips.
   */
  getChips(items: Item[], sets: ArtworkSet[]): FilterChip[];
  Results(props: ResultsProps<Item>): ReactElement;
}

const { MY_AREA } = APP_CONTEXTS;
const titles = translate('myAreaTitles');
const nouns = translate('subtitles');

const whole = async <Item>(list: Promise<Item[] | undefined>): Promise<Read<Item> | undefined> => {
  const items = await list;
  // An empty array is truthy, so an empty list still becomes a result and only a missing one stays
  // undefined.
  return items && { items };
};

const withSets = async (full: ReturnType<typeof getFullVault>): Promise<Read<Artwork> | undefined> => {
  // The fallback gives the destructuring an array when the request delivered nothing; `items` is
  // then undefined, and so is the result.
  const [items, sets] = (await full) ?? [];
  return items && { items, sets };
};

/**
 * Both requests have to succeed: if either gives undefined, the whole read counts as failed
 * instead of passing half the catalogues off as all. Repeats are not removed, so a catalogue in
 * both replies is listed twice.
 */
async function readCatalogs(): Promise<Channel[] | undefined> {
  const [own, added] = await Promise.all([getCatalogs(0), getSubscribedCatalogs(0)]);
  return own && added && [...own, ...added];
}

/** The groups, and the displays without a group. */
async function readDisplays(): Promise<(DisplayDevice | DisplayGroup)[] | undefined> {
  // A named group stays one entry, while any other is replaced by its devices: an unnamed group of
  // two displays gives two entries, and one without devices gives none.
  const reply = await getDevicesAndGroupsByUser();
  return reply?.devices.flatMap<DisplayDevice | DisplayGroup>((group) =>
    isNamedGroup(group) ? [group] : (group.devices ?? []),
  );
}

/**
 * Taken from the third parameter of getSearchArtworkFilters, so the compiler rejects a context for
 * which that function has no chips.
 */
type ArtworkContext = Parameters<typeof getSearchArtworkFilters>[2] & AppContext;

/**
 * What the three lists of artworks share; each adds its title and its own `read`.
 */
const worksOf = (context: ArtworkContext) => ({
  context,
  noun: nouns.artworks,
  getChips: (items: Artwork[], sets: ArtworkSet[]) => getSearchArtworkFilters(items, sets, context),
  Results: ArtworkResults,
});

const PORTFOLIO: OwnContent<Artwork> = {
  ...worksOf(MY_AREA.MY_AREA_PORTFOLIO),
  title: titles.myPortfolio,
  // Wrapped in a function so that the request starts when the list is read, not when this module
  // loads.
  read: () => withSets(getFullPortfolio()),
};

const VAULT: OwnContent<Artwork> = {
  ...worksOf(MY_AREA.MY_AREA_VAULT),
  title: titles.myVault,
  read: () => withSets(getFullVault()),
};

const SAVED_ARTWORKS: OwnContent<Artwork> = {
  ...worksOf(MY_AREA.MY_AREA_FAVORITE_ARTWORKS),
  title: titles.savedArtworks,
  read: () => whole(getWishlist(0)),
};

const PLAYLISTS: OwnContent<Channel> = {
  context: MY_AREA.MY_AREA_PLAYLISTS,
  title: titles.myPlaylists,
  noun: nouns.playlists,
  read: () => whole(getArtcasts(0)),
  getChips: () => SEARCH_CHANNEL_FILTERS,
  Results: ArtcastResults,
};

const ARTCASTS: OwnContent<Channel> = {
  context: MY_AREA.MY_AREA_ARTCASTS,
  title: titles.addedArtcasts,
  noun: nouns.artcasts,
  read: () => whole(getSubscribedArtcasts(0)),
  getChips: () => SEARCH_CHANNEL_FILTERS,
  Results: ArtcastResults,
};

const CATALOGS: OwnContent<Channel> = {
  context: MY_AREA.MY_AREA_CATALOGS,
  title: titles.subscribedCatalogs,
  noun: nouns.catalogs,
  read: () => whole(readCatalogs()),
  getChips: () => SEARCH_CHANNEL_FILTERS,
  Results: CatalogResults,
};

const DISPLAYS: OwnContent<DisplayDevice | DisplayGroup> = {
  context: MY_AREA.MY_AREA_DISPLAYS,
  title: titles.myDisplays,
  noun: nouns.displays,
  read: () => whole(readDisplays()),
  getChips: () => [],
  Results: DisplayResults,
};

const KEYS = MY_AREA_CONTENT_KEYS;

/** Keyed by the chips that select them. */
export const OWN_CONTENTS: Record<FilterChip['key'], OwnContent> = {
  [KEYS.PORTFOLIO]: PORTFOLIO,
  [KEYS.VAULT]: VAULT,
  [KEYS.FAVORITES]: SAVED_ARTWORKS,
  [KEYS.PLAYLISTS]: PLAYLISTS,
  [KEYS.ARTCASTS]: ARTCASTS,
  [KEYS.CATALOGS]: CATALOGS,
  [KEYS.DISPLAYS]: DISPLAYS,
};

/** For contexts without a list of their own. */
const NOTHING: OwnContent = {
  context: APP_CONTEXTS.ART_TOUR,
  title: '',
  noun: '',
  // Resolves to an empty list, since undefined would count as a failed request.
  read: async () => ({ items: [] }),
  getChips: () => [],
  Results: ArtworkResults,
};

/**
 * An undefined or unknown context gets NOTHING, so callers can use the record without checking for
 * one.
 */
export const findContent = (context?: string): OwnContent =>
  Object.values(OWN_CONTENTS).find((content) => content.context === context) ?? NOTHING;
