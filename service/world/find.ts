/*
 * Answers questions about the world: which works, channels and members are public, which belong to
 * one member, and whether a text fits a query. The lists are new arrays, so sorting or reversing
 * them leaves the Maps in their order. The functions at the end gather the strings of a work,
 * channel or member in the form that matches takes.
 */
import type { StoredArtwork } from './artworks';
import type { StoredChannel } from './channels';
import type { Account } from './members';
import { CATEGORIES, GENRE_NAMES, THEMES } from './vocabulary';
import type { World } from './world';

/**
 * A higher id counts as newer; no date is compared.
 */
const newestFirst = (a: StoredArtwork, b: StoredArtwork) => b.record.id - a.record.id;

/** The works that everybody may see, the newest first. */
export const publicArtworks = ({ artworks }: World) =>
  [...artworks.values()]
    .filter(({ record }) => record.visible && record.status === 'READY')
    .sort(newestFirst);

/** The market sorts works by date, then each group of this size by title. */
const SHELF = 12;

/** What the market lists: also a work that is still being prepared. */
export function marketArtworks({ artworks }: World): StoredArtwork[] {
  const works = [...artworks.values()]
    .filter(({ record: { visible, status } }) => visible && (status === 'READY' || status === 'PENDING'))
    .sort(newestFirst);
  // With 30 works this gives shelves of 12, 12 and 6; with none it gives no shelf at all.
  const shelves = Array.from({ length: Math.ceil(works.length / SHELF) }, (_, index) =>
    works.slice(index * SHELF, (index + 1) * SHELF),
  );
  // Titles are sorted only within a shelf, so an older work never moves ahead of a newer shelf.
  return shelves.flatMap((shelf) => shelf.sort((a, b) => a.record.title.localeCompare(b.record.title)));
}

export const publicChannels = ({ channels }: World, type?: string) =>
  [...channels.values()].filter(({ record }) => record.visible && (!type || record.type === type));

/**
 * Leaves out the demo members 1 to 3, even when they are visible.
 */
export const publicMembers = ({ accounts }: World) =>
  [...accounts.values()].filter(({ user }) => user.visible && user.id > 3);

/** The member's portfolio: what they uploaded, save what went to their vault. */
export const ownArtworks = ({ artworks, accounts }: World, userId: number) => {
  // For an unknown member this is an empty set, so nothing is held back.
  const inVault = new Set([...accounts.values()].find(({ user }) => user.id === userId)?.collected);
  return [...artworks.values()]
    .filter(({ record }) => record.uploader.user_id === userId && !inVault.has(record.id))
    .sort(newestFirst);
};

export const ownChannels = ({ channels }: World, userId: number, type?: string) =>
  [...channels.values()]
    .filter(({ record }) => record.creator.user_id === userId && (!type || record.type === type))
    .reverse();

export const isUpright = ({ recipe }: StoredArtwork) => recipe.height > recipe.width;

/** Whether every word of the query begins a word of the texts. */
export function matches(query: string, texts: (string | undefined)[]) {
  // An undefined text joins as an empty string, so callers may pass optional fields as they are.
  const words = texts
    .join(' ')
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u);
  // "har li" fits "Harbour Light" but "bour" does not. An empty query gives one empty part, which
  // begins any word, so it fits everything.
  return query
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .every((part) => words.some((word) => word.startsWith(part)));
}

const categoryName = (code?: string) => CATEGORIES.find((category) => category.code === code)?.name;
/**
 * Theme ids count from 1, so id 1 is THEMES[0].
 */
const themeNames = (themes: readonly number[]) => themes.map((id) => THEMES[id - 1]);

export const artworkTexts = ({ record, themes }: StoredArtwork) => [
  record.title,
  record.artist.display_name,
  ...(record.tags ?? []).map(({ text }) => text),
  ...themeNames(themes),
  GENRE_NAMES[record.extra_metadata.style ?? ''],
  categoryName(record.category),
];

export const channelTexts = ({ record, themes }: StoredChannel) => [
  record.name,
  record.curated_by,
  record.creator.display_name,
  ...(record.tags ?? []).map(({ text }) => text),
  ...themeNames(themes),
  GENRE_NAMES[record.genre ?? ''],
  GENRE_NAMES[record.secondary_genre ?? ''],
  ...(record.categories ?? []).map(({ code }) => categoryName(code)),
];

export const memberTexts = ({ user }: Account) => [user.display_name, user.url.replaceAll('-', ' ')];
