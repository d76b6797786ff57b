import type { StoredArtwork } from './artworks';
import type { StoredChannel } from './channels';
import type { Account } from './members';
import type { World } from './world';

const newestFirst = (a: StoredArtwork, b: StoredArtwork) => b.record.id - a.record.id;

/** The works that everybody may see, the newest first. */
export const publicArtworks = ({ artworks }: World) =>
  [...artworks.values()]
    .filter(({ record }) => record.visible && record.status === 'READY')
    .sort(newestFirst);

export const publicChannels = ({ channels }: World, type?: string) =>
  [...channels.values()].filter(({ record }) => record.visible && (!type || record.type === type));

export const publicMembers = ({ accounts }: World) =>
  [...accounts.values()].filter(({ user }) => user.visible && user.id > 3);

/** The member's portfolio: what they uploaded, save what went to their vault. */
export const ownArtworks = ({ artworks, accounts }: World, userId: number) => {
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
  const words = texts
    .join(' ')
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u);
  return query
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .every((part) => words.some((word) => word.startsWith(part)));
}

export const artworkTexts = ({ record }: StoredArtwork) => [
  record.title,
  record.artist.display_name,
  ...(record.tags ?? []).map(({ text }) => text),
];

export const channelTexts = ({ record }: StoredChannel) => [
  record.name,
  record.curated_by,
  record.creator.display_name,
  ...(record.tags ?? []).map(({ text }) => text),
];

export const memberTexts = ({ user }: Account) => [user.display_name, user.url.replaceAll('-', ' ')];
