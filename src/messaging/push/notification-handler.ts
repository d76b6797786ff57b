import { AppState, Platform } from 'react-native';

import { getArtworkData } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import type { ArtworkCommand, ArtworkEventData, DisplayCommand, PushMessage } from '@/models/push-message';
import { showLocalNotice, type RawMessage } from '@/platform/push';
import { setCollectedArtworks, setPortfolio } from '@/store/my-area';
import { showNotification } from '@/store/notification';
import { store } from '@/store/store';

import { NOTIFICATION_TYPES } from '../notices/notice-types';
import { readMessage } from './read-message';

const NOTICE_TYPES = new Set<string | undefined>(Object.values(NOTIFICATION_TYPES));

const DEVICE_COMMANDS = new Set<string | undefined>([
  'updateList',
  'deviceDeleted',
  'updateSettings',
  'updateStatus',
  'updateStatusRealTime',
  'updateContentSettings',
  'updateDevicePresence',
  'updateDeviceQueue',
  'verify',
  'updateCurrentStatus',
] satisfies DisplayCommand[]);

/** An upload made progress or failed: the artwork's record says which. */
const ARTWORK_PROCESSING_COMMANDS = new Set<string | undefined>([
  'updateArtworkReady',
  'updateArtworkPreviewReady',
  'updateArtworkFailed',
  'updateArtworkUploadFailed',
  'updateArtworkUploadAborted',
  'updateArtworkDamaged',
] satisfies ArtworkCommand[]);

/** On Android the system shows every notice, on iOS only while the app is in the background. */
function showNotice(message: PushMessage) {
  if (Platform.OS === 'android') {
    showLocalNotice(message.title || 'Orvo Art', message.subTitle || '', message);
  } else if (Platform.OS !== 'ios' || AppState.currentState === 'active') {
    store.dispatch(showNotification(message));
  }
}

const LISTS = [
  ['collectedArtworks', setCollectedArtworks],
  ['portfolio', setPortfolio],
] as const;

async function refreshArtwork({ artworkId, userId }: ArtworkEventData) {
  const { myArea, userData } = store.getState();
  if (!userData.id || userId !== userData.id) return;
  const isIt = ({ id }: Artwork) => id === artworkId;
  const list = LISTS.find(([name]) => myArea[name].some(isIt));
  const artwork = list && (await getArtworkData(artworkId));
  if (!artwork) return;
  const [name, setList] = list;
  // The list may have changed while the record was loading.
  const held = store.getState().myArea[name];
  store.dispatch(setList(held.map((other) => (isIt(other) ? artwork : other))));
}

/**
 * Handles every push message, on Android also while the app shows no screen. Events of displays are passed to
 * `followDisplay`.
 */
export async function notificationHandler(
  rawMessage: RawMessage,
  followDisplay: (message: PushMessage) => Promise<void>,
): Promise<void> {
  const message = readMessage(rawMessage);
  if (!message) return;
  try {
    if (NOTICE_TYPES.has(message.type)) showNotice(message);
    else if (DEVICE_COMMANDS.has(message.Command)) await followDisplay(message);
    else if (ARTWORK_PROCESSING_COMMANDS.has(message.Command)) {
      await refreshArtwork(JSON.parse(message.Data ?? '') as ArtworkEventData);
    }
  } catch {
    // Ignored: the message can't be read.
  }
}
