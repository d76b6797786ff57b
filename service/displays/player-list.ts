import type { PlaylistArtwork, PlaylistChannel, PlaylistSet } from '@/models/display';

import type { StoredChannel } from '../world/channels';
import { ownChannels } from '../world/find';
import { presentArtworks } from '../world/present';
import type { World } from '../world/world';
import { isTvApp, type ContentChoice, type StoredDisplay } from './displays';
import { tvLibrary } from './library';

/** One in this many works is still loading, or left out by the schedule. */
const LOADING = 19;
const UNSCHEDULED = 23;

export const followed = ({ accounts, channels }: World, owner: number) =>
  (accounts.get(owner)?.subscriptions ?? []).flatMap((id) => channels.get(id) ?? []);

/** The channels that the player shows: the chosen ones, or all when nothing is chosen. */
function shownChannels(world: World, owner: number, choice: ContentChoice) {
  const { selectedChannelIds, selectedCollectionIds } = choice;
  const all = [...followed(world, owner), ...ownChannels(world, owner)];
  return selectedChannelIds.length + selectedCollectionIds.length
    ? all.filter(({ record }) => selectedChannelIds.includes(record.id))
    : all;
}

/** The older players in the group; TV apps keep their own settings and queues. */
export const playersOf = ({ displays }: World, group: string) =>
  [...displays.values()].filter((display) => display.group === group && !isTvApp(display));

/** If the group distributes its content, each screen shows only its share of the works. */
function toShare(world: World, display: StoredDisplay) {
  const isSpread = world.groups.find(({ id }) => id === display.group)?.content.distributed;
  const screens = isSpread ? playersOf(world, display.group) : [display];
  return (channel: PlaylistChannel): PlaylistChannel => {
    const first = screens.indexOf(display) % channel.artworks.length;
    return { ...channel, artworks: channel.artworks.filter((_, index) => index % screens.length === first) };
  };
}

/** The owner's lists, which players show like channels. */
const OWN_LISTS = [
  {
    id: 1,
    name: 'Portfolio',
    list: 'portfolio',
    isShown: (choice: ContentChoice) => choice.displayPortfolio,
  },
  { id: 2, name: 'Vault', list: 'vault', isShown: (choice: ContentChoice) => choice.displayVault },
  { id: 3, name: 'Wishlist', list: 'favourites', isShown: (choice: ContentChoice) => choice.displayWishlist },
] as const;

export function readPlaylist(world: World, display: StoredDisplay): PlaylistChannel[] {
  const { owner = 0, content, player } = display;
  const toWorks = (ids: readonly number[], channelId: number) =>
    presentArtworks(world, [...ids]).map(
      ({ id, title, artist, thumbnail_path, restricted }): PlaylistArtwork => {
        const isLoaded = id % LOADING !== 0;
        return {
          is_artwork: true,
          id,
          original_id: id,
          name: title,
          artist: artist.display_name,
          thumb: thumbnail_path,
          checked: !player.hidden.has(`${channelId}:${id}`),
          type: 'artwork',
          restriction: restricted,
          loaded: isLoaded,
          scheduled: id % UNSCHEDULED !== 0,
          DownloadedPercents: isLoaded ? 100 : 40,
        };
      },
    );
  const toSet = (id: number, channelId: number): PlaylistSet => {
    const { name, artworks = [] } = world.sets.get(id) ?? {};
    return { is_artwork: false, id, original_id: id, name, artworks: toWorks(artworks, channelId) };
  };
  const toChannel = ({ record, artworks, sets }: StoredChannel): PlaylistChannel => ({
    id: record.id,
    original_id: record.id,
    name: record.name,
    type: record.type,
    is_channel: true,
    artworks: [
      ...artworks.map(({ id, order }) => ({ order, entries: toWorks([id], record.id) })),
      ...sets.map(({ id, order }) => ({ order, entries: [toSet(id, record.id)] })),
    ]
      .sort((a, b) => a.order - b.order)
      .flatMap(({ entries }): (PlaylistArtwork | PlaylistSet)[] => entries),
  });

  const member = world.accounts.get(owner);
  const library = member && tvLibrary(world, member);
  const toList = (id: number, name: string, works: readonly number[]): PlaylistChannel => ({
    id,
    original_id: id,
    name,
    artworks: toWorks(works, id),
  });
  const sets = content.selectedCollectionIds.flatMap((id) => world.sets.get(id) ?? []);
  const ownLists = OWN_LISTS.filter(({ isShown }) => isShown(content));
  return [
    ...shownChannels(world, owner, content).map(toChannel),
    ...sets.map(({ id, name, artworks }) => toList(id, name, artworks)),
    ...ownLists
      .map(({ id, name, list }) => toList(id, name, library?.list(list) ?? []))
      .filter(({ artworks }) => artworks.length),
  ].map(toShare(world, display));
}

/** Every work of a channel in the order of play, with its set. */
export const worksOf = ({ artworks }: Pick<PlaylistChannel, 'artworks'>) =>
  artworks.flatMap((entry) =>
    entry.is_artwork
      ? { work: entry, set: 0 }
      : entry.artworks.map((work) => ({ work, set: entry.original_id })),
  );
