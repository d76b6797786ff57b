/** What displays report, by request and by push message. */
import type {
  CurrentStatus,
  DeviceCurrentStatus,
  DisplayDownload,
  PlaylistArtwork,
  PlaylistChannel,
  PlaylistSet,
} from './display';
import { readFields, readFlag, readId, readListOf, readNumber, readText, type Read } from './read-fields';

type Downloads = NonNullable<DeviceCurrentStatus['downloads']>;

/**
 * Shared by works, sets and channels. `readNumber` also accepts numeric text, so an id of "12"
 * becomes 12.
 */
const LISTED = { id: readNumber, original_id: readNumber, name: readText, type: readText };
const NAMELESS = { name: '' };

/** Drops entries without a number. */
const numbered =
  <Entry extends { id?: number; original_id: number }>(read: Read<Entry>): Read<Entry> =>
  (value) => {
    const entry = read(value);
    // `{ id: 7 }` gets an `original_id` of 7, while an entry that has both keeps its own.
    const original_id = entry?.original_id ?? entry?.id;
    // Returning undefined makes `readListOf` leave the entry out, so one bad entry doesn't cost
    // the list.
    return entry && original_id !== undefined ? { ...entry, original_id } : undefined;
  };

const readWork = numbered(
  readFields<PlaylistArtwork>(
    {
      ...LISTED,
      artist: readText,
      thumb: readText,
      checked: readFlag,
      loaded: readFlag,
      scheduled: readFlag,
      setID: readNumber,
    },
    NAMELESS,
  ),
);

const readSet = numbered(
  readFields<PlaylistSet>({ ...LISTED, artworks: readListOf(readWork) }, { ...NAMELESS, artworks: [] }),
);

/**
 * The cast only allows the look at `is_artwork` before the value is known to be a record. Null and
 * plain texts fall through to `readSet`, which rejects what is no record.
 */
const readEntry: Read<PlaylistArtwork | PlaylistSet> = (value) =>
  (value as PlaylistArtwork | null)?.is_artwork ? readWork(value) : readSet(value);

const readChannel = numbered(
  readFields<PlaylistChannel>({ ...LISTED, artworks: readListOf(readEntry) }, { ...NAMELESS, artworks: [] }),
);

/** The channel that a work in a TV's queue came from. */
export const readOrigin: Read<number | 'custom'> = (value) =>
  value === 'custom' ? value : readNumber(value);

/**
 * Without defaults, a field that can't be read is removed and not replaced by a guess. Fields that
 * have no reader here are kept as sent.
 */
const readCurrentStatus = readFields<CurrentStatus>({
  Playlist: readListOf(readChannel),
  CurItem: readNumber,
  CurChannel: readNumber,
  CurCollection: readNumber,
  CurContentType: readText,
  IsPaused: readFlag,
  IsSidebarOpen: readFlag,
  ETAG: readText,
  FreeStorageBytes: readNumber,
  UsedStorageBytes: readNumber,
  currentArtwork: readNumber,
  currentChannel: readNumber,
  originalArtworkChannelID: readOrigin,
  isPaused: readFlag,
  repeatMode: readText,
  appVersion: readText,
  currentSchedule: readFields({ id: readId, channels: readListOf(readNumber) }),
});

/** Applies the fields of a push message to the last report; those that can't be read become unknown. */
export function addToReport(report: CurrentStatus | undefined, fields: object): CurrentStatus {
  // Sets each sent field to undefined before the readable ones are put on top. With a last
  // `CurItem` of 3 and a sent one of "x", the reader drops the field, and without this step the
  // outdated 3 would stay. The order of the spreads matters for the same reason.
  const unknown = Object.fromEntries(Object.keys(fields).map((name) => [name, undefined]));
  return { ...report, ...unknown, ...readCurrentStatus(fields) };
}

const readDownload = readFields<DisplayDownload>(
  { artworkID: readNumber, fileSize: readNumber, status: readText },
  { fileSize: 0 },
);

const readDownloads = readFields<Downloads>(
  {
    downloads: readListOf((value) => {
      const download = readDownload(value);
      // `artworkID` has no default, so a download that names no work gets this far and is dropped
      // here. An unreadable size just counts as 0.
      return download?.artworkID === undefined ? undefined : download;
    }),
    storage: readFields({ totalSpace: readNumber, freeSpace: readNumber }),
  },
  { downloads: [] },
);

export const readDisplayReport = readFields<DeviceCurrentStatus>({
  last_accessed: readText,
  is_online: readFlag,
  current_status: readCurrentStatus,
  downloads: readDownloads,
});
