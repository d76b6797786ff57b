/*
 * Checks the remote's reducer by replaying actions, mostly from its initial state, and looking at
 * the state that comes out. The central part is the interplay of reports and marks: a report
 * replaces what the display last said, open marks are applied on top, and a mark is dropped once
 * the report already agrees with it. Several tests compare with toBe rather than toEqual, because
 * unchanged parts must stay the same objects.
 */
import type { DisplayGroup, PlaylistChannel, TvDeviceSettings } from '@/models/display';

import {
  addDeviceToCodeExemptions,
  addMark,
  increaseHintCounter,
  remoteReducer,
  removeFromRecentDevices,
  removeMark,
  setAWCheckStatus,
  setCHCheckStatus,
  setCurrent,
  setCurrentStatus,
  setDeviceName,
  setDevices,
  setSettings,
  setStatus,
  updateRecentDevices,
  type RemoteState,
} from './remote';

import type { AppAction } from './build-slice';

/**
 * An action type that no handler knows makes the reducer return its initial state, which isn't
 * exported.
 */
const initial = remoteReducer(undefined, { type: '' });
const after = (...actions: AppAction[]) => actions.reduce(remoteReducer, initial);

test('the displays used last stand first, three at most', () => {
  const ids = (...actions: AppAction[]) =>
    after(...[2, 9, 5].map(updateRecentDevices), ...actions).recentDevices;
  expect(ids()).toEqual([5, 9, 2]);
  // A display that is already listed moves to the front instead of appearing twice; a fourth one,
  // as in the next line, pushes out the oldest, here 2.
  expect(ids(updateRecentDevices(9))).toEqual([9, 5, 2]);
  expect(ids(updateRecentDevices(9), updateRecentDevices(7))).toEqual([7, 9, 5]);
  expect(ids(updateRecentDevices(5))).toEqual([5, 9, 2]);
  expect(ids(removeFromRecentDevices(9))).toEqual([5, 2]);
});

test('another display starts afresh, lock codes included', () => {
  const devices: DisplayGroup[] = [{ id: '0', name: '', devices: [] }];
  const state = after(
    setDevices(devices),
    updateRecentDevices(5),
    setStatus({ is_online: true }),
    addDeviceToCodeExemptions({ id: 5, expiryTime: 1 }),
    increaseHintCounter(),
    setCurrent({ id: 6 }),
  );
  // The online status and the exemption for display 5 are gone, while the group list, the recent
  // displays and the hint counter survive the switch.
  expect(state).toEqual({ ...initial, devices, recentDevices: [5], hintCounter: 1, current: { id: 6 } });
});

test('the steered display has the name that the list has', () => {
  const named = (name: string) => [{ id: '71', name, devices: [{ id: 5, name }] }] as DisplayGroup[];
  const nameOf = (...actions: AppAction[]) => after(...actions).current.name;
  const steered = setCurrent({ id: 5, name: 'Old' });
  expect(nameOf(steered, setDevices(named('New')))).toBe('New');
  // The order must not matter: the list may load before or after a display is chosen, so both
  // actions look up the name.
  expect(nameOf(setDevices(named('New')), steered)).toBe('New');
  expect(nameOf(setDevices(named('New')), steered, setDeviceName(5, 'Newest'))).toBe('Newest');
  // Groups can be steered as well. Their ids are strings and those of displays are numbers here,
  // and the lookup compares strictly.
  expect(nameOf(setCurrent({ id: '71', name: 'Old' }), setDevices(named('New')))).toBe('New');
  expect(nameOf(setDevices(named('New')), setCurrent({ id: 6, name: 'Other' }))).toBe('Other');
});

test('settings that arrive late for another display are ignored', () => {
  const settings = (id: number) => ({ Info: { id } }) as unknown as TvDeviceSettings;
  const { current } = after(
    setCurrent({ id: 6 }),
    setSettings(settings(6)),
    setSettings(settings(5)),
    setSettings(null),
  );
  expect(current.settings).toEqual(settings(6));
  // With no display chosen, both ids are undefined and would compare as equal, so the reducer
  // first checks that the settings have an id.
  expect(after(setSettings({} as TvDeviceSettings))).toBe(initial);
});

test('the last contact is read as UTC', () => {
  const { status } = after(setStatus({ last_accessed: '2023-09-03 10:00:05' }));
  expect(status.last_accessed).toEqual(new Date('2023-09-03T10:00:05Z'));
  // A status taken from the state holds a Date instead of a string, and passes through the parser
  // a second time without shifting.
  expect(after(setStatus(status)).status).toEqual(status);
});

test('a tap shows over older reports until the display bears it out, and goes when it is refused', () => {
  const isPaused = (state: RemoteState) => state.status.current_status?.IsPaused;
  const report = (IsPaused: boolean) => setStatus({ current_status: { IsPaused } });
  // Marks are found again by identity, so removeMark needs the very array that addMark was given.
  const pause = [setCurrentStatus({ IsPaused: true })];
  const resume = [setCurrentStatus({ IsPaused: false })];
  const tapped = after(report(false), addMark(pause), report(false));
  expect(isPaused(tapped)).toBe(true);
  expect(isPaused(remoteReducer(tapped, removeMark(pause)))).toBe(false);

  // Two marks are open now, pause and then resume. The report of true confirms pause, which is
  // dropped, but resume still differs from it, so false is shown.
  const twice = [addMark(resume), report(true)].reduce(remoteReducer, tapped);
  expect(isPaused(twice)).toBe(false);
  // The report of false confirms resume. With no mark left, the next report of true is shown as it
  // is.
  const obeyed = [report(false), report(true)].reduce(remoteReducer, twice);
  expect(isPaused(obeyed)).toBe(true);
  expect(obeyed.marks).toEqual([]);
});

test('null, 0 and nothing are one to a display', () => {
  const jump = [setCurrentStatus({ CurItem: 5, CurCollection: null, CurContentType: '' })];
  const report = (CurItem: number) => setStatus({ current_status: { CurItem, CurCollection: 0 } });
  // The mark sets CurCollection to null and the report says 0. Both are left out of the comparison
  // along with the empty CurContentType, so only CurItem 5 counts, and it matches.
  const jumped = after(report(4), addMark(jump), report(5));
  expect(jumped.marks).toEqual([]);
  // A mark that was still open would hold the display at 5 here.
  expect(remoteReducer(jumped, report(6)).status.current_status?.CurItem).toBe(6);
});

test('a report leaves alone what it does not change', () => {
  const report = (CurItem: number) => ({
    current_status: {
      CurItem,
      Playlist: [{ original_id: 1, artworks: [{ original_id: CurItem }, { id: 2 }] }],
    },
  });
  const first = after(setStatus(report(1) as never));
  const works = (state: RemoteState) => state.status.current_status?.Playlist?.[0].artworks;
  // An equal report gives back the previous status object, so selectors that compare by reference
  // don't run again.
  expect(remoteReducer(first, setStatus(report(1) as never)).status).toBe(first.status);
  const second = remoteReducer(first, setStatus(report(3) as never));
  expect(second.status).toMatchObject(report(3));
  // Only the first work differs between the reports; its neighbour keeps its identity although the
  // list around it is new.
  expect(works(second)?.[1]).toBe(works(first)?.[1]);
});

test('a new name reaches the display in every group', () => {
  const group = (id: string, name: string) => ({
    id,
    name: id,
    devices: [
      { id: 5, name },
      { id: 6, name: 'B' },
    ],
  });
  const devices = [group('0', 'A'), group('1', 'A')] as DisplayGroup[];
  expect(after(setDevices(devices), setDeviceName(5, 'Hall')).devices).toEqual([
    group('0', 'Hall'),
    group('1', 'Hall'),
  ]);
  // Renaming before the list has loaded leaves it null instead of creating one.
  expect(after(setDeviceName(5, 'Hall')).devices).toBeNull();
});

describe('what an older player shows', () => {
  const work = (id: number, checked = false) => ({ is_artwork: true, original_id: id, checked });
  // Work 7 stands in three places: loose in channel 1, inside set 55 of that channel, and in
  // channel 2. The flags say which copies are ticked, so a change that reaches the wrong copy
  // shows up.
  const playlist = (loose: boolean, inSet: boolean, other = false) =>
    [
      {
        original_id: 1,
        artworks: [work(7, loose), { is_artwork: false, original_id: 55, artworks: [work(7, inSet)] }],
      },
      { original_id: 2, artworks: [work(7, other)] },
    ] as PlaylistChannel[];
  const start = after(setStatus({ current_status: { Playlist: playlist(false, false) } }));

  test.each([
    ['a loose artwork', setAWCheckStatus(7, 1, null, true), playlist(true, false)],
    ['an artwork of a set', setAWCheckStatus(7, 1, 55, true), playlist(false, true)],
    ['a whole channel', setCHCheckStatus(1, true), playlist(true, true)],
  ])('%s', (_, action, expected) => {
    expect(remoteReducer(start, action).status.current_status?.Playlist).toEqual(expected);
  });

  // In turn: an unknown work, an unknown channel, an unknown set and an unknown channel as a
  // whole. The same state object must come back, also when no playlist has been reported yet.
  test.each([
    setAWCheckStatus(8, 1, null, true),
    setAWCheckStatus(7, 3, null, true),
    setAWCheckStatus(7, 1, 56, true),
    setCHCheckStatus(3, true),
  ])('nothing changes for what is not there: %j', (action) => {
    expect(remoteReducer(start, action)).toBe(start);
    expect(after(action)).toBe(initial);
  });
});
