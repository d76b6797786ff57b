/*
 * Sends push messages through remoteNotificationHandler and checks what they leave in the real
 * store, with the service, the alerts and the navigation replaced by mocks. The store is refilled
 * before each test with one user, a list and nothing steered, so a test first chooses the steered
 * display and what the service will answer. It then awaits the handler, which resolves after the
 * reads it started, and may press a button of the last alert.
 */
import {
  getDeviceCurrentStatus,
  getDevicesAndGroupsByUser,
  getDeviceSettings,
  getFullDeviceContent,
  registerRemoteForUser,
} from '@/api/displays';
import type { DisplayContent, DisplayDevice, DisplayGroup } from '@/models/display';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import {
  setCurrent,
  setDevices,
  setSettings,
  setStatus,
  setTempDeviceContent,
  updateRecentDevices,
} from '@/store/remote';
import { reset, store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { loadPlayerSettings } from '../load-player-settings';
import { remoteNotificationHandler } from './display-events';

jest.mock('@/api/content');
jest.mock('@/api/displays');
jest.mock('@/platform/system-alert');

const display = (id: number, platform: DisplayDevice['platform'], fields = {}): DisplayDevice => ({
  id,
  name: `Display ${id}`,
  platform,
  ...fields,
});
const tv = display(1, 'tvOS', { is_online: true });
const player = display(2, 'tizen');
const group: DisplayGroup = { id: '7', name: 'Gallery', devices: [display(3, 'tizen')] };
const LIST: DisplayGroup[] = [{ id: '0', devices: [tv, player] }, group];

const remote = () => store.getState().remote;
/**
 * The payload travels as a JSON string, so it is serialised here and parsed again by the handler.
 */
const tell = (Command: Parameters<typeof remoteNotificationHandler>[0]['Command'], data: object) =>
  remoteNotificationHandler({ Command, Data: JSON.stringify(data) });
const listReads = (devices: DisplayGroup[]) =>
  jest.mocked(getDevicesAndGroupsByUser).mockResolvedValue({ devices });
/**
 * Presses a button of the latest alert by its label. It does nothing if there is no such alert or
 * button, so a test has to check the outcome.
 */
const answer = (text: string) =>
  jest
    .mocked(systemAlert)
    .mock.lastCall?.[2]?.find((button) => button.text === text)
    ?.onPress?.();
/**
 * Questions about edits depend on the current route: with the name of a settings page the user
 * counts as editing, without a route not.
 */
const editIn = (routeName?: string) =>
  jest
    .spyOn(NavigationService, 'getCurrentRoute')
    .mockReturnValue(routeName ? { key: '', routeName } : undefined);
const showPage = (name: string) => {
  const getState = () => ({ index: 0, routes: [{ key: name, name }] });
  jest
    .spyOn(NavigationService, 'getNavigator')
    .mockReturnValue({ getState, getRootState: getState } as never);
};
const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue();

// mockReset also drops the answers set by an earlier test, which clearing the calls alone would
// leave in place. The user id 5 is the one that messages must carry to be accepted.
beforeEach(() => {
  jest.mocked(systemAlert).mockReset();
  [getDeviceCurrentStatus, getDeviceSettings, getFullDeviceContent, getDevicesAndGroupsByUser].forEach(
    (read) => jest.mocked(read).mockReset(),
  );
  navigate.mockClear();
  editIn(undefined);
  store.dispatch(reset());
  store.dispatch(setUserData({ id: 5 }));
  store.dispatch(setDevices(LIST));
});

test('what happens to other people’s displays changes nothing', async () => {
  store.dispatch(setCurrent(player));
  const before = remote();
  for (const command of ['updateList', 'deviceDeleted', 'updateStatus', 'updateDevicePresence'] as const) {
    // Display 2 is the steered one, so nothing but the foreign user id holds these messages back.
    await tell(command, { userId: 6, deviceId: 2, isOnline: true });
  }
  // A deletion that names no user is ignored, even for the steered display.
  await tell('deviceDeleted', { deviceId: 2 });
  // toBe compares references: the state must be the same object, not merely an equal one.
  expect(remote()).toBe(before);
});

// The two cases reach leaveDeleted by different ways: a deleted display directly by its id, a
// deleted group because the reloaded list no longer contains it. In the first case the list is
// reloaded as well, and still there may be just one alert.
test.each([
  ['a display', player, () => tell('deviceDeleted', { userId: 5, deviceId: 2 }), 'device'],
  ['a group', group, () => tell('updateList', { userId: 5 }), 'group'],
])('the remote of %s that was deleted closes', async (_, steered, happen, kind) => {
  showPage('Remote');
  // Must be cleared first: otherwise its settings pages warn of unsaved edits when they close.
  navigate.mockImplementationOnce(() => expect(remote().current).toEqual({}));
  store.dispatch(setCurrent(steered));
  // The display added last comes first, which gives [1, 2]. Deleting display 2 leaves [1];
  // deleting the group leaves both.
  [2, 1].forEach((id) => store.dispatch(updateRecentDevices(id)));
  listReads([{ id: '0', devices: [tv] }]);
  await happen();
  expect(remote().current).toEqual({});
  expect(navigate.mock.calls).toEqual([['MyDisplays']]);
  expect(jest.mocked(systemAlert).mock.calls).toEqual([[`Current ${kind} has been deleted`]]);
  expect(remote().devices).toEqual([{ id: '0', devices: [tv] }]);
  expect(remote().recentDevices).toEqual(kind === 'device' ? [1] : [1, 2]);
});

test('whoever is somewhere else when a display is deleted hears of it, and stays there', async () => {
  // From this page there is no remote to leave, so the steered display is cleared and the alert
  // shown without navigating.
  showPage('Search');
  store.dispatch(setCurrent(player));
  listReads([{ id: '0', devices: [tv] }]);
  await tell('deviceDeleted', { userId: 5, deviceId: 2 });
  expect(remote().current).toEqual({});
  expect(navigate).not.toHaveBeenCalled();
  expect(systemAlert).toHaveBeenCalledTimes(1);
});

test('a TV that goes off is off in the list as it is now, and in its remote', async () => {
  store.dispatch(setCurrent(tv));
  await tell('updateDevicePresence', { userId: 5, deviceId: 1, isOnline: false });
  expect(remote().current.is_online).toBe(false);
  expect(remote().devices?.[0].devices[0].is_online).toBe(false);
  // The group that does not contain the TV keeps its reference; just the part of the list that
  // changed is replaced.
  expect(remote().devices?.[1]).toBe(group);
});

test('an older player that comes back as the TV app gets the other remote', async () => {
  store.dispatch(setCurrent(player));
  // The id stays 2 and only the platform differs, which is how the replacement is recognised. The
  // entry with id '0' holds displays outside any group, hence isInGroup is false.
  listReads([{ id: '0', devices: [tv, { ...player, platform: 'tizenAATV' }] }]);
  await tell('updateCurrentStatus', { deviceId: 2 });
  expect(remote().current).toMatchObject({ id: 2, platform: 'tizenAATV', isInGroup: false });
});

// ETAG tells whether the playlist is still the one held. With 'a' again, CurItem goes from 1 to 2
// without a request; with 'b', the status is read from the service and CurItem becomes 3.
test('a player’s report is laid over the last one; only a new list is asked for', async () => {
  store.dispatch(setCurrent(player));
  store.dispatch(setStatus({ current_status: { Playlist: [], CurItem: 1, ETAG: 'a' } }));
  // The time has no zone and is taken as UTC, as the expected date with its Z shows.
  const report = { userId: 5, deviceId: 2, lastAccessed: '2026-01-02 03:04:05', CurItem: 2 };
  await tell('updateStatusRealTime', { ...report, ETAG: 'a' });
  expect(remote().status).toMatchObject({
    current_status: { Playlist: [], CurItem: 2 },
    last_accessed: new Date('2026-01-02T03:04:05Z'),
  });
  expect(getDeviceCurrentStatus).not.toHaveBeenCalled();
  jest.mocked(getDeviceCurrentStatus).mockResolvedValue({ current_status: { Playlist: [], CurItem: 3 } });
  await tell('updateStatusRealTime', { ...report, ETAG: 'b' });
  expect(remote().status.current_status?.CurItem).toBe(3);

  // Delivered late.
  store.dispatch(setStatus({ ...remote().report, last_accessed: '2026-01-02 03:08:00' }));
  const before = remote();
  // This report is from 03:04:05, but the stored status is already from 03:08:00. Taking it would
  // set CurItem back to 1.
  await tell('updateStatusRealTime', { ...report, CurItem: 1, ETAG: 'a' });
  expect(remote()).toBe(before);

  // A player that is still starting reports no playlist, but is online.
  jest
    .mocked(getDeviceCurrentStatus)
    .mockResolvedValue({ last_accessed: '2026-01-02 03:09:05', current_status: { CurItem: 4 } });
  // The reply lacks a playlist, so its CurItem 4 is not taken and 3 stays, while its newer access
  // time is.
  await tell('updateStatus', { deviceId: 2 });
  expect(remote().status).toMatchObject({
    current_status: { Playlist: [], CurItem: 3 },
    last_accessed: new Date('2026-01-02T03:09:05Z'),
  });
});

// Eight messages at once cost two reads, and the store ends up with the second reply. A single
// read would not do, as it could have begun before the later changes.
test('displays that report at the same moment are read together, and not while nobody looks', async () => {
  store.dispatch(setCurrent(tv));
  let reads = 0;
  jest.mocked(getDeviceCurrentStatus).mockImplementation(async () => ({
    current_status: { currentArtwork: ++reads },
  }));
  const tellAll = () =>
    Promise.all([1, 2, 3, 4, 5, 6, 7, 8].map((deviceId) => tell('updateCurrentStatus', { deviceId })));
  await tellAll();
  expect(reads).toBe(2);
  expect(remote().status.current_status?.currentArtwork).toBe(2);

  const seen = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  const told = tellAll();
  // A timer lets the pending promises run first, so a read that was not held back would be counted
  // by now. Awaiting `told` here would hang, because it settles after the page is visible again.
  await new Promise((resolve) => setTimeout(resolve));
  expect(reads).toBe(2);
  seen.mockRestore();
  document.dispatchEvent(new Event('visibilitychange'));
  await told;
  expect(reads).toBe(4);
});

const settings = (id: number, name: string, fields = {}) =>
  ({ Info: { id, name, ...fields }, Appearance: {}, DeviceStorage: {} }) as never;

test('settings changed elsewhere replace those that are being edited only when the person agrees', async () => {
  store.dispatch(setCurrent(player));
  store.dispatch(setSettings(settings(2, 'Old')));
  editIn('Appearance');
  // A new IP address is not something the user edits, so it is stored without a question even on a
  // settings page.
  jest.mocked(getDeviceSettings).mockResolvedValue(settings(2, 'Old', { IP: '10.0.0.1' }));
  await tell('updateSettings', { deviceId: 2 });
  expect(systemAlert).not.toHaveBeenCalled();
  expect(remote().current.settings?.Info).toHaveProperty('IP');

  jest.mocked(getDeviceSettings).mockResolvedValue(settings(2, 'New'));
  await tell('updateSettings', { deviceId: 2 });
  // The question about 'New' is still open, so 'Newer' replaces the update behind it and no second
  // alert appears. Until the answer, the store keeps 'Old'.
  jest.mocked(getDeviceSettings).mockResolvedValue(settings(2, 'Newer'));
  await tell('updateSettings', { deviceId: 2 });
  expect(systemAlert).toHaveBeenCalledTimes(1);
  expect(remote().current.settings?.Info.name).toBe('Old');
  answer('Update New Settings');
  expect(remote().current).toMatchObject({ name: 'Newer', tempSettings: { Info: { name: 'Newer' } } });

  // The service still answers 'Newer', which is what the store holds, so nothing is asked.
  // 'Newest' then opens a fresh question, since the earlier one was closed by its answer.
  await tell('updateSettings', { deviceId: 2 });
  jest.mocked(getDeviceSettings).mockResolvedValue(settings(2, 'Newest'));
  await tell('updateSettings', { deviceId: 2 });
  // Steering another display makes the open question void: accepting it must not put the player's
  // settings into the TV's remote.
  store.dispatch(setCurrent(tv));
  answer('Update New Settings');
  expect(remote().current.tempSettings).toBeUndefined();
});

test('an open question about settings does not bring back those before a save of our own', async () => {
  store.dispatch(setCurrent(player));
  store.dispatch(setSettings(settings(2, 'Old')));
  editIn('Appearance');
  jest.mocked(getDeviceSettings).mockResolvedValue(settings(2, 'Theirs'));
  await tell('updateSettings', { deviceId: 2 });
  // Stands for a save made here while the question about 'Theirs' is open. The next read matches
  // it and needs no question, but it must renew the waiting update, or the answer would bring
  // 'Theirs' back.
  store.dispatch(setSettings(settings(2, 'Ours')));
  jest.mocked(getDeviceSettings).mockResolvedValue(settings(2, 'Ours'));
  await tell('updateSettings', { deviceId: 2 });
  answer('Update New Settings');
  expect(remote().current.settings?.Info.name).toBe('Ours');
});

test('a change that is reported while the settings load is not missed', async () => {
  store.dispatch(setCurrent(player));
  // Shadows the helper of the same name: this one resolves the first settings request. The promise
  // below assigns it at once, so it can be called as soon as the promise exists.
  let answer = (_old: never) => {};
  jest.mocked(getDeviceSettings).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  jest.mocked(getDeviceSettings).mockResolvedValue(settings(2, 'New'));
  const loads = [loadPlayerSettings(() => false), loadPlayerSettings(() => false)];
  // Sent before the first request is answered. That request yields 'Old', so the message has to
  // lead to another read instead of sharing the one under way.
  const told = tell('updateSettings', { deviceId: 2 });
  answer(settings(2, 'Old'));
  await Promise.all([...loads, told]);
  expect(remote().current.settings?.Info.name).toBe('New');
});

test('a TV that is renamed elsewhere has its new name everywhere', async () => {
  store.dispatch(setCurrent(tv));
  jest.mocked(getDeviceSettings).mockImplementation(async (id) => settings(Number(id), `New ${id}`));
  await tell('updateSettings', { deviceId: 1 });
  // Display 2 is not steered, so just its name in the list changes.
  await tell('updateSettings', { deviceId: 2 });
  expect(remote().current.name).toBe('New 1');
  expect(remote().devices?.[0].devices.map(({ name }) => name)).toEqual(['New 1', 'New 2']);
});

test('content in another order is the same content', async () => {
  const content = (...selectedChannelIds: number[]) =>
    ({ selectedChannelIds, selectedCollectionIds: [] }) as unknown as DisplayContent;
  store.dispatch(setCurrent(player));
  store.dispatch(setTempDeviceContent(content(2, 1)));
  editIn('ContentSettings');
  // Without a status the handler would stop before it reads the content.
  jest.mocked(getDeviceCurrentStatus).mockResolvedValue({ current_status: { Playlist: [] } });
  jest.mocked(getFullDeviceContent).mockResolvedValue(content(1, 2));
  await tell('updateContentSettings', { deviceId: 2 });
  expect(remote().deviceContent?.selectedChannelIds).toEqual([1, 2]);
  expect(remote().tempDeviceContent?.selectedChannelIds).toEqual([2, 1]);

  // [3] differs from the saved [1, 2] and from the edited [2, 1], so the user is asked, and
  // keeping the old content leaves the saved copy alone.
  jest.mocked(getFullDeviceContent).mockResolvedValue(content(3));
  await tell('updateContentSettings', { deviceId: 2 });
  answer('Keep old');
  expect(remote().deviceContent?.selectedChannelIds).toEqual([1, 2]);

  // The same change made here and elsewhere needs no answer.
  store.dispatch(setTempDeviceContent(content(3)));
  await tell('updateContentSettings', { deviceId: 2 });
  expect(remote().deviceContent?.selectedChannelIds).toEqual([3]);
});

// In both halves the mocked request itself switches the steered display before it replies, so the
// reply arrives for a display that is no longer steered.
test('a late reply about one display never reaches another', async () => {
  store.dispatch(setCurrent(player));
  jest.mocked(registerRemoteForUser).mockImplementation(async () => {
    store.dispatch(setCurrent(tv));
    return { data: { DeviceKeepAliveIntervalInSeconds: 60 } };
  });
  await tell('verify', { deviceId: 2, verificationCode: 'abc' });
  expect(remote().keepAliveIntervalInSeconds).toBeNull();
  jest.mocked(getDeviceCurrentStatus).mockImplementation(async () => {
    store.dispatch(setCurrent(player));
    return { is_online: false, current_status: { currentArtwork: 9 } };
  });
  // The TV is steered since the first half, so this reads its status; the reply must reach neither
  // the player's status nor the list.
  await tell('updateCurrentStatus', { deviceId: 1 });
  expect(remote().status).toEqual({});
  expect(remote().devices).toBe(LIST);
});
