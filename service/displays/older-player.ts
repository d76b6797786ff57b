import type { ContentFolder, DisplayContent, PlayerDeviceSettings, PlaylistChannel } from '@/models/display';
import { getPresetChannel } from '@/models/player-preset';
import { getCurrentSchedulePreset } from '@/models/player-schedule';

import { ownChannels } from '../world/find';
import type { StoredChannel, StoredSet } from '../world/channels';
import { presentArtworks } from '../world/present';
import type { World } from '../world/world';
import type { ContentChoice, StoredDisplay } from './displays';
import { followed, readPlaylist, worksOf } from './player-list';

/** One in this many channels and sets may not be shown on displays. */
const FORBIDDEN = 9;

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
    download_to_display: id % FORBIDDEN !== 0,
  };
}

/** All content that a player or a group can show, with the current choice. Folders list works only if `isFull`. */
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
    download_to_display: record.download_to_display !== false && record.id % FORBIDDEN !== 0,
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

/** Runs a command for older players: a word, then ids joined by commas. Returns whether the playlist changed. */
export function obeyWord(world: World, display: StoredDisplay, command: string): boolean {
  const { player } = display;
  const { status, hidden } = player;
  const [word, list = ''] = command.split(' ');
  const [first, second, third] = list.split(',').map(Number);
  const playlist = readPlaylist(world, display);
  const channelOf = (id: number | undefined) => playlist.find(({ original_id }) => original_id === id);
  const playable = (channel: PlaylistChannel) =>
    worksOf(channel).filter(({ work }) => work.checked && work.loaded);

  const show = (channel?: PlaylistChannel, entry = channel && playable(channel)[0]) => {
    status.CurChannel = channel?.original_id;
    status.CurItem = entry?.work.original_id;
    status.CurCollection = entry?.set ?? 0;
    status.CurContentType = '';
  };
  const around = <T>(items: T[], index: number) => items[(index + items.length) % items.length];
  const step = (by: number) => {
    const channel = channelOf(status.CurChannel) ?? playlist[0];
    if (!channel) return;
    const works = playable(channel);
    const place = works.findIndex(({ work }) => work.original_id === status.CurItem);
    show(channel, around(works, place + by));
  };
  const stepChannel = (by: number) => {
    const place = playlist.findIndex(({ original_id }) => original_id === status.CurChannel);
    show(around(playlist, Math.max(0, place) + by));
  };
  const jump = (channelId: number, workId: number, setId = 0) => {
    const channel = channelOf(channelId);
    const entries = channel ? worksOf(channel) : [];
    const entry = entries.find(({ work, set }) => work.original_id === workId && set === setId);
    if (entry) show(channel, entry);
  };
  const hide = (channelId: number, workIds: number[], isHidden: boolean) => {
    workIds.forEach((id) => hidden[isHidden ? 'add' : 'delete'](`${channelId}:${id}`));
    player.reports++;
  };
  const hideChannel = (isHidden: boolean) => {
    const works = worksOf(channelOf(first) ?? { artworks: [] });
    hide(
      first,
      works.map(({ work }) => work.original_id),
      isHidden,
    );
  };

  const actions: Record<string, () => void> = {
    Pause: () => (status.IsPaused = true),
    Resume: () => (status.IsPaused = false),
    NextAW: () => step(1),
    PrevAW: () => step(-1),
    NextChannel: () => stepChannel(1),
    PrevChannel: () => stepChannel(-1),
    ToggleSidebar: () => (status.IsSidebarOpen = !status.IsSidebarOpen),
    EnableAW: () => hide(second, [first], false),
    DisableAW: () => hide(second, [first], true),
    EnableCH: () => hideChannel(false),
    DisableCH: () => hideChannel(true),
    JumpToCH: () => show(channelOf(first)),
    JumpToAW: () => jump(second, first),
    JumpToAWInCollection: () => jump(third, first, second),
    DscvrAW: () => {
      status.CurChannel = third;
      status.CurItem = first || world.channels.get(third)?.artworks[0]?.id;
      status.CurCollection = second;
      status.CurContentType = channelOf(third) ? '' : 'discover';
    },
  };
  const before = player.reports;
  actions[word]?.();
  if (status.CurItem === undefined) show(playlist[0]);
  return player.reports !== before;
}

/** Jumps to the first channel if the current work is no longer in the playlist. Returns whether it did. */
export function followContent(world: World, display: StoredDisplay): boolean {
  const { CurChannel, CurItem, CurContentType } = display.player.status;
  const playlist = readPlaylist(world, display);
  const isListed = playlist
    .filter(({ original_id }) => original_id === CurChannel)
    .some((channel) => worksOf(channel).some(({ work }) => work.original_id === CurItem));
  if (isListed || CurContentType === 'discover' || !playlist.length) return false;
  obeyWord(world, display, `JumpToCH ${playlist[0].original_id}`);
  return true;
}

/** Starts the channel of a preset at its start time. Returns whether it did. */
export function followPreset(world: World, display: StoredDisplay): boolean {
  const { player, settings } = display;
  const preset = getCurrentSchedulePreset((settings as PlayerDeviceSettings).Schedule);
  const channel = preset?.ChannelsAreChecked ? getPresetChannel(preset) : undefined;
  if (channel === player.scheduledChannel) return false;
  player.scheduledChannel = channel;
  if (!channel) return false;
  obeyWord(world, display, `JumpToCH ${channel}`);
  return true;
}
