import { readFields, readFlag, readNumber, readText } from './read-fields';

export type DisplayCommand =
  | 'updateList'
  | 'deviceDeleted'
  | 'updateSettings'
  | 'updateStatus'
  | 'updateStatusRealTime'
  | 'updateContentSettings'
  | 'updateDevicePresence'
  | 'updateDeviceQueue'
  | 'verify'
  | 'updateCurrentStatus';

export type ArtworkCommand =
  | 'updateArtworkReady'
  | 'updateArtworkPreviewReady'
  | 'updateArtworkFailed'
  | 'updateArtworkUploadFailed'
  | 'updateArtworkUploadAborted'
  | 'updateArtworkDamaged';

/**
 * A message of the service to this device: a notice for the person, which has a `type`, or a command, which
 * tells the app that something changed.
 */
export interface PushMessage {
  type?: 'general' | 'editorial' | 'browser' | 'content';
  title?: string;
  subTitle?: string;
  contentType?: 'artwork' | 'catalog' | 'artcast' | 'member';
  id?: number | string;
  memberUrl?: string;
  url?: string;

  Command?: DisplayCommand | ArtworkCommand;
  /** JSON text of a `DisplayEventData` or an `ArtworkEventData`. */
  Data?: string;

  /** A notice of the support chat has these two instead. */
  receiver?: string;
  uri?: string;
}

export interface DisplayEventData {
  /** When given, the event concerns only this person. */
  userId?: number;
  deviceId?: number;
  isOnline?: boolean;
  verificationCode?: string;
  lastAccessed?: string;
  ETAG?: string;
  [reportedField: string]: unknown;
}

/** Undefined for what is no record. */
export const readDisplayEvent = readFields<DisplayEventData>({
  userId: readNumber,
  deviceId: readNumber,
  isOnline: readFlag,
  verificationCode: readText,
  lastAccessed: readText,
  ETAG: readText,
});

export interface ArtworkEventData {
  artworkId: number;
  userId: number;
}
