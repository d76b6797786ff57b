import type { ContentFolder, DisplayContent, PlaylistArtwork, PlaylistChannel } from '@/models/display';

import { ownChannels } from '../world/find';
import type { StoredChannel, StoredSet } from '../world/channels';
import { presentArtworks } from '../world/present';
import type { World } from '../world/world';
import type { ContentChoice, StoredDisplay } from './displays';

const followed = ({ accounts, channels }: World, owner: number) =>
  (accounts.get(owner)?.subscriptions ?? []).flatMap((id) => channels.get(id) ?? []);

/** The channels that the player shows: the chosen ones, or all when none is. */
function shownChannels(world: World, owner: number, { selectedChannelIds }: ContentChoice) {
  const all = [...followed(world, owner), ...ownChannels(world, owner)];
  return selectedChannelIds.length ? all.filter(({ record }) => selectedChannelIds.includes(record.id)) : all;
}

export function readPlaylist(world: World, { owner = 0, content, player }: StoredDisplay): PlaylistChannel[] {
  return shownChannels(world, owner, content).map(({ record, artworks }) => ({
    id: record.id,
    original_id: record.id,
    name: record.name,
    type: record.type,
    is_channel: true,
    artworks: presentArtworks(
      world,
      artworks.map(({ id }) => id),
    ).map((artwork): PlaylistArtwork => ({
      is_artwork: true,
      id: artwork.id,
      original_id: artwork.id,
      name: artwork.title,
      artist: artwork.artist.display_name,
      thumb: artwork.thumbnail_path,
      checked: !player.hidden.has(`${record.id}:${artwork.id}`),
      type: 'artwork',
      restriction: artwork.restricted,
      loaded: true,
      scheduled: true,
      DownloadedPercents: 100,
    })),
  }));
}

function toFolder(
  world: World,
  id: number,
  name: string,
  owner: string,
  works: number[],
  cover?: string,
): ContentFolder {
  const artworks = presentArtworks(world, works).map(({ id: artworkId, thumbnail_path, title, artist }) => ({
    id: artworkId,
    thumbnail_path,
    title,
    artist,
  }));
  const path = cover ?? artworks[0]?.thumbnail_path;
  return {
    id,
    name,
    creator: { display_name: owner },
    cover: path ? { path } : null,
    artworks,
    download_to_display: true,
  };
}

/** What a player or a group shows, beside all that it could. The lighter form has no works in its folders. */
export function readContent(
  world: World,
  owner: number,
  choice: ContentChoice,
  isFull: boolean,
): DisplayContent {
  const works = (ids: number[]) => (isFull ? ids : []);
  const ofChannel = ({ record, artworks, sets }: StoredChannel): ContentFolder => ({
    ...toFolder(
      world,
      record.id,
      record.name,
      record.creator.display_name,
      works(artworks.map(({ id }) => id)),
      record.cover?.path,
    ),
    collections: sets.flatMap(({ id }) => {
      const set = world.sets.get(id);
      return set ? [ofSet(set)] : [];
    }),
    download_to_display: record.download_to_display ?? true,
  });
  const ofSet = (set: StoredSet) =>
    toFolder(
      world,
      set.id,
      set.name,
      world.accounts.get(set.owner)?.user.display_name ?? '',
      works(set.artworks),
    );
  return {
    ...choice,
    subscribedChannels: followed(world, owner).map(ofChannel),
    curatedChannels: ownChannels(world, owner).map(ofChannel),
    collections: [...world.sets.values()].filter((set) => set.owner === owner).map(ofSet),
  };
}

/** Carries out a command of the older players: a word, then its ids joined by commas. */
export function obeyWord(world: World, display: StoredDisplay, command: string) {
  const { player } = display;
  const { status, hidden } = player;
  const [word, list = ''] = command.split(' ');
  const [first, second, third] = list.split(',').map(Number);
  const playlist = readPlaylist(world, display);
  const now = Math.max(
    0,
    playlist.findIndex(({ original_id }) => original_id === status.CurChannel),
  );

  const show = (channel?: PlaylistChannel, artwork?: number) => {
    status.CurChannel = channel?.original_id;
    status.CurItem = artwork ?? channel?.artworks[0]?.original_id;
    status.CurCollection = 0;
    status.CurContentType = '';
  };
  const around = <T>(items: T[], index: number) => items[(index + items.length) % items.length];
  const step = (by: number) => {
    const channel = playlist[now];
    if (!channel) return;
    const works = channel.artworks.filter((entry) => entry.is_artwork && entry.checked);
    const place = works.findIndex(({ original_id }) => original_id === status.CurItem);
    show(channel, around(works, place + by)?.original_id);
  };
  const channelWorks = (id: number) => playlist.find(({ original_id }) => original_id === id)?.artworks ?? [];

  const actions: Record<string, () => void> = {
    Pause: () => (status.IsPaused = true),
    Resume: () => (status.IsPaused = false),
    NextAW: () => step(1),
    PrevAW: () => step(-1),
    NextChannel: () => show(around(playlist, now + 1)),
    PrevChannel: () => show(around(playlist, now - 1)),
    ToggleSidebar: () => (status.IsSidebarOpen = !status.IsSidebarOpen),
    EnableAW: () =>
      playlist.forEach(({ id }) => (!second || second === id) && hidden.delete(`${id}:${first}`)),
    DisableAW: () => playlist.forEach(({ id }) => (!second || second === id) && hidden.add(`${id}:${first}`)),
    EnableCH: () => channelWorks(first).forEach((work) => hidden.delete(`${first}:${work.original_id}`)),
    DisableCH: () => channelWorks(first).forEach((work) => hidden.add(`${first}:${work.original_id}`)),
    JumpToCH: () => show(playlist.find(({ original_id }) => original_id === first)),
    JumpToAW: () =>
      show(
        playlist.find(({ original_id }) => original_id === second),
        first,
      ),
    JumpToAWInCollection: () => {
      show(
        playlist.find(({ original_id }) => original_id === third),
        first,
      );
      status.CurCollection = second;
    },
    DscvrAW: () => {
      const isHeld = playlist.some(({ original_id }) => original_id === third);
      status.CurChannel = third;
      status.CurItem = first || world.channels.get(third)?.artworks[0]?.id;
      status.CurCollection = second;
      status.CurContentType = isHeld ? '' : 'discover';
    },
  };
  actions[word]?.();
  if (status.CurItem === undefined) show(playlist[0]);
  player.reports++;
}
