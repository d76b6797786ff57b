import type { QueueEntry, QueueSection } from '@/models/display';

/** What a TV app plays, and from where. */
export interface TvApp {
  queue: QueueSection[];
  artwork?: number;
  channel?: number | 'custom';
  isPaused: boolean;
  repeatMode: 'NONE' | 'SHUFFLE' | 'REPEAT';
  /** The size in bytes of each work that it keeps. */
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

/** What a TV app can look up at the service. */
export interface TvLibrary {
  channelArtworks(channelId: number): number[];
  list(name: 'favourites' | 'vault' | 'portfolio' | 'editorsPick'): number[];
  fileSize(artworkId: number): number;
}

export const newTvApp = (): TvApp => ({
  queue: [{ section: 'custom-queue', artworks: [] }],
  isPaused: false,
  repeatMode: 'NONE',
  downloads: new Map(),
});

const toEntries = (ids: readonly number[]): QueueEntry[] => ids.map((artworkID) => ({ artworkID }));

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

function start(tv: TvApp, artworkId?: number, place?: number | 'custom') {
  const all = flatten(tv.queue);
  const found =
    all.find((entry) => entry.artworkID === artworkId && (place === undefined || entry.place === place)) ??
    all.find((entry) => entry.artworkID === artworkId) ??
    all.find((entry) => entry.place === place) ??
    all[0];
  tv.artwork = found?.artworkID;
  tv.channel = found?.place;
}

function move(tv: TvApp, steps: number) {
  const all = flatten(tv.queue);
  if (!all.length) return;
  const now = all.findIndex(({ artworkID, place }) => artworkID === tv.artwork && place === tv.channel);
  const next = all[(now + steps + all.length) % all.length];
  start(tv, next.artworkID, next.place);
}

/** Puts new content into the queue; what is played "now" goes before the rest. */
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
  const place = loose.some(({ artworkID }) => artworkID === Number(awID)) ? 'custom' : Number(chID);
  start(tv, awID ? Number(awID) : loose[0]?.artworkID, loose.length && !awID ? 'custom' : place);
  tv.isPaused = false;
}

/** Carries out a command; true when it changed the queue. */
export function obey(tv: TvApp, command: string, data: TvCommandData, library: TvLibrary): boolean {
  const play = (sections: QueueSection[]) => {
    take(tv, sections, data);
    return true;
  };
  const playList = (name: Parameters<TvLibrary['list']>[0]) => play([customSection(library.list(name))]);

  switch (command) {
    case 'PlayerPause':
      tv.isPaused = true;
      return false;
    case 'PlayerPlay':
    case 'PlayerResume':
      tv.isPaused = false;
      return false;
    case 'PlayerShuffleOn':
      tv.repeatMode = 'SHUFFLE';
      return false;
    case 'PlayerLoopOn':
      tv.repeatMode = 'REPEAT';
      return false;
    case 'PlayerShuffleOff':
    case 'PlayerLoopOff':
      tv.repeatMode = 'NONE';
      return false;
    case 'PlayerNextAW':
      move(tv, 1);
      return false;
    case 'PlayerPrevAW':
      move(tv, -1);
      return false;
    case 'PlayerJumpToAW':
      start(tv, Number(data.awID), data.chID ? Number(data.chID) || 'custom' : 'custom');
      return false;
    case 'PlayerSendChannelsAndArtworks':
      return play([
        data.awID ? customSection([Number(data.awID)]) : channelSection(Number(data.chID), library),
      ]);
    case 'PlayerSyncQueue':
      return play([
        customSection((data.queueAWs ?? []).map(Number)),
        ...(data.queueCHs ?? []).map((id) => channelSection(Number(id), library)),
      ]);
    case 'PlayerPlayWishlist':
      return playList('favourites');
    case 'PlayerPlayVault':
      return playList('vault');
    case 'PlayerPlayPortfolio':
      return playList('portfolio');
    case 'PlayerPlayEditorsPick':
      return playList('editorsPick');
    case 'PlayerDownloadArtwork':
      tv.downloads.set(Number(data.id), library.fileSize(Number(data.id)));
      return false;
    case 'PlayerDeleteDownloadedArtwork':
      tv.downloads.delete(Number(data.id));
      return false;
    case 'PlayerDeleteAllDownloadedArtworks':
      tv.downloads.clear();
      return false;
    default:
      return false;
  }
}

/** Takes a queue that the owner has put in order; goes on with what was playing, if it is still there. */
export function rewriteQueue(tv: TvApp, queue: QueueSection[]) {
  const [custom] = queue.filter(({ section }) => section === 'custom-queue');
  tv.queue = [custom ?? customSection([]), ...queue.filter(({ section }) => section === 'channel')];
  start(tv, tv.artwork, tv.channel);
}
