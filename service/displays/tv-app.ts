import type { CurrentStatus, PlayerDeviceSettings, TvQueueEntry, QueueSection } from '@/models/display';
import type { RemoteCommand } from '@/models/remote-commands';
import type { StoredTvSettings } from '@/models/tv-settings';

/** What a TV app plays, and from where. */
export interface TvApp {
  queue: QueueSection[];
  artwork?: number;
  channel?: number | 'custom';
  /** When the work began, in milliseconds. */
  startedAt: number;
  isPaused: boolean;
  /** The current preset. */
  preset: NonNullable<CurrentStatus['currentSchedule']> | null;
  /** Downloaded works: size in bytes by id. */
  downloads: Map<number, number>;
}

export interface TvCommandData {
  method?: 'Play' | 'Replace' | 'AddToQueue';
  awID?: number | string;
  chID?: number | string;
  queueAWs?: (number | string)[];
  queueCHs?: (number | string)[];
  id?: number | string;
}

/** The data that a TV app can request from the service. */
export interface TvLibrary {
  channelArtworks(channelId: number): number[];
  list(name: 'favourites' | 'vault' | 'portfolio' | 'editorsPick'): number[];
  fileSize(artworkId: number): number;
  isFilm(artworkId: number): boolean;
}

interface Display {
  tv: TvApp;
  settings: PlayerDeviceSettings | StoredTvSettings;
}

export const appearanceOf = ({ settings }: Display) => (settings as StoredTvSettings).appearance ?? {};

function setPlaybackMode(display: Display, playbackMode: 'NONE' | 'SHUFFLE' | 'REPEAT') {
  const appearance = { ...appearanceOf(display), playbackMode };
  display.settings = { ...display.settings, appearance } as StoredTvSettings;
}

export const newTvApp = (): TvApp => ({
  queue: [{ section: 'custom-queue', artworks: [] }],
  startedAt: 0,
  isPaused: false,
  preset: null,
  downloads: new Map(),
});

const toEntries = (ids: readonly number[]): TvQueueEntry[] => ids.map((artworkID) => ({ artworkID }));

export const channelSection = (channelID: number, library: TvLibrary): QueueSection => ({
  section: 'channel',
  channelID,
  artworks: toEntries(library.channelArtworks(channelID)),
});

const customSection = (ids: readonly number[]): QueueSection => ({
  section: 'custom-queue',
  artworks: toEntries(ids),
});

const placeOf = (section: QueueSection): number | 'custom' => section.channelID ?? 'custom';

/** Every work of the queue in the order of play. */
const flatten = (queue: readonly QueueSection[]) =>
  queue.flatMap((section) =>
    section.artworks.map(({ artworkID }) => ({ artworkID, place: placeOf(section) })),
  );

export function start(tv: TvApp, artworkId?: number, place?: number | 'custom') {
  const all = flatten(tv.queue);
  const found =
    all.find((entry) => entry.artworkID === artworkId && (place === undefined || entry.place === place)) ??
    all.find((entry) => entry.artworkID === artworkId) ??
    all.find((entry) => entry.place === place) ??
    all[0];
  tv.artwork = found?.artworkID;
  tv.channel = found?.place;
  tv.startedAt = Date.now();
}

/** Moves by `steps` works; a scheduled channel loops on its own. */
export function move(display: Display, steps: number) {
  const { tv } = display;
  const scheduled = Number(tv.preset?.channels[0]);
  const all = flatten(tv.queue).filter(({ place }) => !scheduled || place === scheduled);
  if (!all.length) return;
  const now = all.findIndex(({ artworkID, place }) => artworkID === tv.artwork && place === tv.channel);
  const isShuffled = steps > 0 && all.length > 1 && appearanceOf(display).playbackMode === 'SHUFFLE';
  const by = isShuffled ? 1 + Math.floor(Math.random() * (all.length - 1)) : steps;
  const next = all[(now + by + all.length) % all.length];
  start(tv, next.artworkID, next.place);
}

/** The channel that the playing work first came from: its owner may have moved it. */
export function originOf({ queue, artwork, channel }: TvApp) {
  const section = queue.find((part) => placeOf(part) === channel);
  return section?.artworks.find(({ artworkID }) => artworkID === artwork)?.originalChannelID ?? channel;
}

/** Adds content to the queue: at the end for "AddToQueue", else at the front, to play it now. */
function take(tv: TvApp, sections: QueueSection[], { method = 'Play', awID, chID }: TvCommandData) {
  const loose = sections
    .filter(({ section }) => section === 'custom-queue')
    .flatMap(({ artworks }) => artworks);
  const channels = sections.filter(({ section }) => section === 'channel');
  const [custom, ...rest] = method === 'Replace' ? [customSection([])] : tv.queue;
  const isNew = ({ channelID }: QueueSection) => !channels.some((section) => section.channelID === channelID);
  const others = rest.filter(isNew);
  const isAdded = method === 'AddToQueue';
  const kept = custom.artworks.filter(
    ({ artworkID }) => !loose.some((entry) => entry.artworkID === artworkID),
  );
  tv.queue = [
    { section: 'custom-queue', artworks: isAdded ? [...kept, ...loose] : [...loose, ...kept] },
    ...(isAdded ? [...others, ...channels] : [...channels, ...others]),
  ];
  if (isAdded && tv.artwork) return;
  const place = Number(chID) || (loose.length ? 'custom' : undefined);
  start(tv, awID ? Number(awID) : undefined, place);
  tv.isPaused = false;
}

/** Returns the deed that a command asks for; the deed returns the events to send. Throws at what no TV app can do. */
export function toDeed(
  display: Display,
  command: RemoteCommand,
  data: TvCommandData,
  library: TvLibrary,
): () => string[] {
  const { tv } = display;
  const play = (sections: QueueSection[]) => {
    take(tv, sections, data);
    return ['updateDeviceQueue'];
  };
  const playList = (name: Parameters<TvLibrary['list']>[0]) => play([customSection(library.list(name))]);
  const setMode = (mode: Parameters<typeof setPlaybackMode>[1]) => {
    setPlaybackMode(display, mode);
    return ['updateSettings'];
  };
  const pause = (isPaused: boolean) => {
    tv.isPaused = isPaused;
    return [];
  };

  const deeds: Partial<Record<RemoteCommand, () => string[] | void>> = {
    PlayerPause: () => pause(true),
    PlayerPlay: () => pause(false),
    PlayerResume: () => pause(false),
    PlayerShuffleOn: () => setMode('SHUFFLE'),
    PlayerShuffleOff: () => setMode('NONE'),
    PlayerLoopOn: () => setMode('REPEAT'),
    PlayerLoopOff: () => setMode('NONE'),
    PlayerNextAW: () => move(display, 1),
    PlayerPrevAW: () => move(display, -1),
    // Changes only which page the TV shows, and no report tells that.
    PlayerNavigationNowPlaying: () => {},
    PlayerJumpToAW: () => start(tv, Number(data.awID), Number(data.chID) || 'custom'),
    PlayerSendChannelsAndArtworks: () =>
      play([data.awID ? customSection([Number(data.awID)]) : channelSection(Number(data.chID), library)]),
    PlayerSyncQueue: () =>
      play([
        customSection((data.queueAWs ?? []).map(Number)),
        ...(data.queueCHs ?? []).map((id) => channelSection(Number(id), library)),
      ]),
    PlayerPlayWishlist: () => playList('favourites'),
    PlayerPlayVault: () => playList('vault'),
    PlayerPlayPortfolio: () => playList('portfolio'),
    PlayerPlayEditorsPick: () => playList('editorsPick'),
    // The queue also says which works are downloaded.
    PlayerDownloadArtwork: () => {
      tv.downloads.set(Number(data.id), library.fileSize(Number(data.id)));
      return ['updateDeviceQueue'];
    },
    PlayerDeleteDownloadedArtwork: () => {
      tv.downloads.delete(Number(data.id));
      return ['updateDeviceQueue'];
    },
    PlayerDeleteAllDownloadedArtworks: () => {
      tv.downloads.clear();
      return ['updateDeviceQueue'];
    },
  };
  const deed = deeds[command];
  if (!deed) throw new Error(`A TV app has no command "${command}".`);
  return () => [...(deed() ?? []), 'updateCurrentStatus'];
}

/** Replaces the queue by the one that the owner edited; the current work goes on if it is still in it. */
export function rewriteQueue(tv: TvApp, queue: QueueSection[]) {
  const [custom] = queue.filter(({ section }) => section === 'custom-queue');
  tv.queue = [custom ?? customSection([]), ...queue.filter(({ section }) => section === 'channel')];
  const { artwork, startedAt } = tv;
  start(tv, artwork, tv.channel);
  if (tv.artwork === artwork) tv.startedAt = startedAt;
}
