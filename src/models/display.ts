import type { AgeRating, Artwork } from './artwork';
import type { Channel } from './channel';
import type { PlayerDeviceSettings } from './player-settings';
import type { TvDeviceSettings } from './tv-settings';

export type { PlayerDeviceSettings, PlayerSchedulePreset } from './player-settings';
export type { TvDeviceSettings, TvSchedulePreset } from './tv-settings';

export type DisplayPlatform = 'tvOS' | 'webOS' | 'androidTV' | 'tizenAATV' | 'webPlayer' | 'tizen' | 'minix';

/** A screen that plays art: one of the TV apps, an older player or a browser. */
export interface DisplayDevice {
  id: number;
  name: string;
  platform: DisplayPlatform;
  location?: string;
  player_type?: string;
  created?: string;
  /** "YYYY-MM-DD HH:MM:SS" in UTC; absent when the display never reported. */
  last_accessed?: string;
  /** TV apps only. */
  is_online?: boolean;
  /** JSON text of the settings of an older player that has just been paired. */
  device_settings?: string;

  /** The app adds these fields; the service doesn't send them. */
  settings?: PlayerDeviceSettings | TvDeviceSettings;
  groupName?: string;
  isInGroup?: boolean;
}

export interface DisplayGroup {
  /** "0" holds the displays of no group, and has no name. */
  id: string;
  name?: string;
  devices: DisplayDevice[];
}

/** A work in the list that an older player reports. */
export interface PlaylistArtwork {
  is_artwork: true;
  id: number;
  original_id: number;
  name: string;
  artist?: string;
  thumb?: string;
  /** The player shows this work. */
  checked?: boolean;
  type?: string;
  setID?: number;
  owner?: string;
  purchased?: boolean;
  restriction?: AgeRating;
  scheduled?: boolean;
  loaded?: boolean;
  DownloadedPercents?: number;
  offline?: { progress: { current: number; total: number } };
  fromDiscover?: boolean;
}

export interface PlaylistSet {
  is_artwork: false;
  id?: number;
  original_id: number;
  name?: string;
  artworks: PlaylistArtwork[];
}

export interface PlaylistChannel {
  id: number;
  original_id: number;
  name: string;
  artworks: (PlaylistArtwork | PlaylistSet)[];
  type?: string;
  is_channel?: boolean;
  /** Set by the app for a channel that was sent to the player and isn't in its own list. */
  fromDiscover?: boolean;
  collapsed?: boolean;
  fullData?: Channel;
}

/** The last report of a display: the first block comes from older players, the second from TV apps. */
export interface CurrentStatus {
  Playlist?: PlaylistChannel[];
  CurItem?: number;
  CurChannel?: number;
  CurCollection?: number | null;
  /** "discover" while it plays a channel that is not in its list. */
  CurContentType?: string;
  IsPaused?: boolean;
  IsSidebarOpen?: boolean;
  /** Changes with every report. */
  ETAG?: string;
  FreeStorageBytes?: number;
  UsedStorageBytes?: number;

  currentArtwork?: number;
  currentChannel?: number;
  originalArtworkChannelID?: number | 'custom';
  isPaused?: boolean;
  repeatMode?: string;
  appVersion?: string;
  currentSchedule?: { id: number | string; channels: (number | string)[] } | null;
}

export interface DisplayDownload {
  artworkID: number;
  fileSize: number;
  status: string;
}

export interface DeviceCurrentStatus {
  /** As in `DisplayDevice`. */
  last_accessed?: string;
  is_online?: boolean;
  current_status?: CurrentStatus;
  /** TV apps only. */
  downloads?: {
    downloads: DisplayDownload[];
    storage: { totalSpace: number; freeSpace: number };
  };
}

/** A channel or a set that an older player can be told to show. */
export interface ContentFolder {
  id: number;
  name: string;
  creator: { display_name: string };
  cover?: { path: string } | null;
  artworks: Pick<Artwork, 'id' | 'thumbnail_path' | 'title' | 'artist'>[];
  /** The sets of a channel. */
  collections?: ContentFolder[];
  /** A folder with false can't be chosen. */
  download_to_display: boolean;
}

/** What an older player or a group of them shows, and the options for it. */
export interface DisplayContent {
  subscribedChannels: ContentFolder[];
  curatedChannels: ContentFolder[];
  collections: ContentFolder[];
  selectedChannelIds: number[];
  selectedCollectionIds: number[];
  displayPortfolio: boolean;
  displayVault: boolean;
  displayWishlist: boolean;
  /** Groups only: one channel or set is spread over all screens. */
  distributed?: boolean;
}

export interface TvQueueEntry {
  artworkID: number;
  /** The channel that a moved work came from; "custom" stands for the loose works. */
  originalChannelID?: number | 'custom';
  /** The service adds these two when the queue is read. */
  artworkData?: Artwork;
  downloaded?: boolean;
}

/** A part of a TV app's queue: first the loose works, then one section for each channel. */
export interface QueueSection {
  section: 'custom-queue' | 'channel';
  artworks: TvQueueEntry[];
  channelID?: number;
  /** Added by the service when the queue is read. */
  channelData?: Channel;
}
