/** The person's displays: the list, pairing, settings, what an older player shows, and the last report. */
import { showTizenSettingsChangedToast } from '@/alerts/toast-presets';
import type { ApiResponse } from '@/models/api-response';
import type {
  ContentFolder,
  DeviceCurrentStatus,
  DisplayContent,
  DisplayDevice,
  DisplayGroup,
  PlayerDeviceSettings,
} from '@/models/display';
import { readDisplayReport } from '@/models/read-display-report';
import { readDisplay, readDisplayGroup } from '@/models/read-displays';
import { readListOf } from '@/models/read-fields';
import type { StoredTvSettings } from '@/models/tv-settings';
import { isWholeList } from '@/platform/sent-json';

import { toList, type Fields } from './form';
import { post } from './post';
import { isObject, readRecords } from './records';
import { isAccepted } from './reply';

type Id = number | string;
/** Of an older player or a group, or of a TV app, whose settings are stored as strings. */
type Settings = PlayerDeviceSettings | StoredTvSettings;

/** Undefined on failure; a person without displays has an empty list. */
export async function getDevicesAndGroupsByUser(): Promise<{ devices: DisplayGroup[] } | undefined> {
  const reply = await post<ApiResponse<{ devices?: DisplayGroup[] }>>('/devices/getDevicesAndGroupsByUser/', {
    includeAppleTVDevices: true,
  });
  const devices = readListOf(readDisplayGroup)(reply?.data?.devices);
  return devices && { ...reply?.data, devices };
}

/**
 * The paired display in `data`, or a `message` that says why not. The code comes from the pairing link, or the
 * person typed it.
 */
export async function attachDevice(
  deviceId: Id,
  deviceCode: string,
  userId: Id,
  deviceName = 'My New Display',
  deviceType: string | null = null,
) {
  const reply = await post<ApiResponse<DisplayDevice>>('/devices/attachDevice', {
    json: { deviceId, deviceCode, userId, deviceName, deviceType },
  });
  return reply && { ...reply, data: readDisplay(reply.data) };
}

export const deleteGroupsAndDevices = (groupIds: Id | Id[] = [], deviceIds: Id | Id[] = []) =>
  post('/devices/deleteGroupsAndDevices', {
    json: { groupsId: toList(groupIds), devicesId: toList(deviceIds), view: 'mobile' },
  });

interface KeepAlive {
  RemoteKeepAliveIntervalInSeconds?: number;
  DeviceKeepAliveIntervalInSeconds?: number;
}

/** Makes this phone the display's remote; `remoteId` is its push token. The reply says how often to repeat it. */
export const registerRemoteForUser = (remoteId: string | null, deviceId: Id, verificationCode?: string) =>
  post<ApiResponse<KeepAlive>>('/users/registerRemoteForUser', {
    json: { remoteId, deviceId, view: 'mobile', verificationCode: verificationCode || undefined },
  });

interface SettingsReply<S> extends ApiResponse {
  settings?: S;
}

/**
 * Sets the requested id, since the stored record may contain another one. Null if the service said that there are no
 * settings, undefined if the call failed.
 */
function withId<S extends Settings>(reply: SettingsReply<S> | undefined, id: Id): S | null | undefined {
  const settings = reply?.settings;
  if (settings && isObject(settings.Info)) return { ...settings, Info: { ...settings.Info, id } };
  return isAccepted(reply) && !Object.keys(settings ?? {}).length ? null : undefined;
}

/** As stored, with whatever a field holds: savers write it back. `readDisplaySettings` is for everyone else. */
export async function getDeviceSettings<S extends Settings = PlayerDeviceSettings>(deviceId: Id) {
  return withId(await post<SettingsReply<S>>('/devices/getDeviceSettings/', { deviceId }), deviceId);
}

export async function getGroupSettings(groupId: Id) {
  const reply = await post<SettingsReply<PlayerDeviceSettings>>('/devices/getGroupSettings/', { groupId });
  return withId(reply, groupId);
}

/** Returns the stored settings; undefined when they weren't saved. `silent` suppresses the toast. */
export async function saveDeviceSettings<S extends object>(deviceId: Id, settings: S, silent = false) {
  const reply = await post<SettingsReply<S>>('/devices/saveDeviceSettings/', {
    json: { deviceId, settings },
  });
  if (reply?.settings && !silent) showTizenSettingsChangedToast();
  return reply?.settings;
}

export async function saveGroupSettings(groupId: Id, settings: PlayerDeviceSettings) {
  const reply = await post<SettingsReply<PlayerDeviceSettings>>('/devices/saveGroupSettings/', {
    json: { groupId, settings },
  });
  return reply?.settings;
}

const foldersIn = (list: ContentFolder[]) => readRecords('folder', list) ?? [];

/** Undefined when a part of the selection is missing: it is saved whole with the next change. */
function readChoices(content: DisplayContent | undefined): DisplayContent | undefined {
  const isChoiceWhole =
    content &&
    [content.selectedChannelIds, content.selectedCollectionIds].every(isWholeList) &&
    ![content.displayPortfolio, content.displayVault, content.displayWishlist].includes(null as never);
  if (!isChoiceWhole) return undefined;
  return {
    ...content,
    subscribedChannels: foldersIn(content.subscribedChannels),
    curatedChannels: foldersIn(content.curatedChannels),
    collections: foldersIn(content.collections),
  };
}

// The content comes in a light form, which a screen can show at once, and in a full one.
async function readContent(path: string, fields: Fields, signal?: AbortSignal) {
  return readChoices((await post<ApiResponse<DisplayContent>>(path, fields, signal))?.data);
}

export const getDeviceContent = (deviceId: Id, signal?: AbortSignal) =>
  readContent('/devices/getDeviceContent?load=2', { deviceId }, signal);

export const getFullDeviceContent = (deviceId: Id, signal?: AbortSignal) =>
  readContent('/devices/getDeviceContent?load=1', { deviceId }, signal);

export const getGroupContent = (groupId: Id, signal?: AbortSignal) =>
  readContent('/devices/getGroupContent?load=2', { groupId }, signal);

export const getFullGroupContent = (groupId: Id, signal?: AbortSignal) =>
  readContent('/devices/getGroupContent?load=1', { groupId }, signal);

export interface ContentChoice {
  channelIds: Id[];
  collectionIds: Id[];
  displayVault: boolean;
  displayPortfolio: boolean;
  displayWishlist: boolean;
}

export const saveDeviceContent = (content: ContentChoice & { deviceId: Id }) =>
  post('/devices/updateDeviceContent', { json: { ...content, view: 'mobile' } });

export const saveGroupContent = (content: ContentChoice & { groupId: Id; isDistributed: boolean }) =>
  post('/devices/updateGroupContent', { json: { ...content, view: 'mobile' } });

/** What the display last reported. */
export async function getDeviceCurrentStatus(deviceId: Id): Promise<DeviceCurrentStatus | undefined> {
  const reply = await post<{ status?: DeviceCurrentStatus }>('/devices/getDeviceCurrentStatus', { deviceId });
  return readDisplayReport(reply?.status);
}
