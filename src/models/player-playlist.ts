import type { Channel } from './channel';
import { getChannelAWs } from './channel-artworks';
import type { PlaylistArtwork, PlaylistChannel } from './display';

type Entries = PlaylistChannel['artworks'];

export interface PlaylistPath {
  channelIndex: number;
  /** Index of the set that holds the work; false when the work is directly in the channel. */
  setIndex: number | false;
  awIndex: number;
}

/** Finds a work in the list that an older player reports; undefined when it isn't there. */
export function getAWPathInPlaylist(
  playlist: PlaylistChannel[],
  artworkId: number,
  channelId: number,
  setId: number | null = null,
): PlaylistPath | undefined {
  const channelIndex = playlist.findIndex((channel) => channel.original_id === channelId);
  const entries = playlist[channelIndex]?.artworks ?? [];
  if (setId === null) {
    const awIndex = entries.findIndex((entry) => entry.original_id === artworkId);
    return awIndex < 0 ? undefined : { channelIndex, setIndex: false, awIndex };
  }
  const setIndex = entries.findIndex((entry) => entry.original_id === setId);
  const set = entries[setIndex];
  const awIndex =
    set && !set.is_artwork ? set.artworks.findIndex((work) => work.original_id === artworkId) : -1;
  return awIndex < 0 ? undefined : { channelIndex, setIndex, awIndex };
}

const worksOf = (entries: Entries): PlaylistArtwork[] =>
  entries.flatMap((entry) => (entry.is_artwork ? entry : entry.artworks));

/** Finds a work by its number, which players report with either sign. */
export const findInPlaylist = (playlist: PlaylistChannel[], artworkId: number) =>
  playlist
    .flatMap(({ artworks }) => worksOf(artworks ?? []))
    .find(({ original_id }) => Math.abs(original_id) === Math.abs(artworkId));

/** Whether the player shows anything of a channel. */
export const isChannelChecked = (entries: Entries | undefined) =>
  entries && worksOf(entries).some(({ checked }) => checked);

/** Whether it shows some works of a channel and leaves out others. */
export function isChannelPartlyChecked(entries: Entries | undefined): boolean {
  const works = worksOf(entries ?? []);
  return works.some(({ checked }) => checked) && works.some(({ checked }) => !checked);
}

/** Converts a channel that was sent to a player to the form of the channels in the player's own list. */
export function convertChannelToPlaylistObject(channel: Channel): PlaylistChannel {
  const id = Number(channel.id);
  return {
    fullData: channel,
    fromDiscover: true,
    collapsed: true,
    is_channel: true,
    id,
    original_id: id,
    name: channel.name,
    type: channel.type,
    artworks: getChannelAWs(channel).map((artwork) => ({
      fromDiscover: true,
      DownloadedPercents: 0,
      artist: artwork.artist?.display_name,
      checked: true,
      id: artwork.id,
      is_artwork: true,
      loaded: true,
      name: artwork.title,
      offline: { progress: { current: 0, total: 0 } },
      original_id: Number(artwork.id),
      setID: artwork.collectionID ?? 0,
      owner: '',
      purchased: artwork.is_purchased,
      restriction: artwork.restricted,
      scheduled: true,
      thumb: artwork.thumbnail_path,
      type: 'artwork',
    })),
  };
}

// An older Samsung player reports the owner's own lists as channels with these numbers, of either sign.
const isNumber = (number: number) => (channel: number | null | undefined) =>
  Math.abs(channel ?? 0) === number;

const isTizenRemoteAwFromPortfolio = isNumber(1);
const isTizenRemoteAwFromVault = isNumber(2);
const isTizenRemoteAwFromWishlist = isNumber(3);

export const isTizenRemoteAwFromSpecialSet = (channel: number | null | undefined) =>
  [isTizenRemoteAwFromPortfolio, isTizenRemoteAwFromVault, isTizenRemoteAwFromWishlist].some((isFrom) =>
    isFrom(channel),
  );
