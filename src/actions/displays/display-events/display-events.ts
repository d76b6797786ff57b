/*
 * Sorts incoming push messages by command and passes them to the functions that read the service
 * again and update the store. A message first has to be readable and meant for the signed-in user.
 * Whether it concerns the steered display, and whether that is a TV app, is worked out from one
 * snapshot of the store taken before any request; the same command can therefore lead to different
 * work for TV apps and older players.
 */
import { notePresence } from '@/actions/displays/refresh-display-status';
import { restoreQueueFromServer } from '@/actions/displays/restore-queue';
import { detectTVType } from '@/models/display-platforms';
import { readDisplayEvent, type PushMessage } from '@/models/push-message';
import { store } from '@/store/store';

import { followDeletion, followList } from './list-events';
import { followPlayerContent, followPlayerSettings, followTvSettings } from './settings-events';
import { answerPlayer, followReport, followStatus } from './status-events';

/**
 * Displays don't connect to the phone: the service reports their changes by push message. This handler updates the
 * store accordingly.
 */
export async function remoteNotificationHandler({ Command, Data = '' }: PushMessage): Promise<void> {
  const data = readDisplayEvent(JSON.parse(Data));
  if (!data) return;
  const { userId, deviceId } = data;
  const { userData, remote } = store.getState();
  // Messages without a user id pass, so the commands that depend on the owner test for the id
  // again below.
  if (userId !== undefined && userId !== userData.id) return;

  const isSteered = deviceId !== undefined && deviceId === remote.current.id;
  const isTvApp = detectTVType(remote.current.platform).isNewTVPlatform;
  // Events without a device id refer to the steered display.
  const isForSteered = remote.current.id !== undefined && (isSteered || deviceId === undefined);

  switch (Command) {
    case 'updateList':
      return userId !== undefined || isSteered ? followList() : undefined;
    case 'deviceDeleted':
      return userId !== undefined && deviceId !== undefined ? followDeletion(deviceId) : undefined;
    case 'updateDevicePresence':
      return deviceId !== undefined ? notePresence(deviceId, Boolean(data.isOnline)) : undefined;
    case 'updateDeviceQueue':
      if (isTvApp && isSteered) await restoreQueueFromServer();
      return;
    case 'updateCurrentStatus':
      // The device id is not compared here: while a TV app is steered, a report from another
      // display refreshes the status too.
      if (isTvApp) await followStatus();
      // Only TV apps send this, so the older player has been replaced by one.
      else if (isSteered) await followList();
      return;
    case 'updateSettings':
      if (isTvApp) return deviceId !== undefined ? followTvSettings(deviceId) : undefined;
      return isForSteered ? followPlayerSettings() : undefined;
    case 'updateContentSettings':
      return isForSteered && !isTvApp ? followPlayerContent() : undefined;
    case 'updateStatus':
      if (isForSteered) await followStatus();
      return;
    case 'updateStatusRealTime':
      return isForSteered ? followReport(data) : undefined;
    case 'verify':
      return isForSteered ? answerPlayer(data.verificationCode) : undefined;
  }
}
