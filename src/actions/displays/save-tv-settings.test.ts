import { getDeviceSettings, saveDeviceSettings } from '@/api/displays';
import { convertServerSettingsObject } from '@/models/convert-server-settings';
import type { TvDeviceSettings } from '@/models/display';
import type { StoredTvSettings } from '@/models/tv-settings';
import { showShortToast } from '@/platform/short-toast';
import { setCurrent } from '@/store/remote';
import { reset, store } from '@/store/store';

import { readDisplaySettings } from './read-display-settings';
import { saveTvSettings } from './save-tv-settings';

jest.mock('@/api/displays');
jest.mock('@/platform/short-toast');

/**
 * The keys ending in `OfTomorrow` are ones the app doesn't know. They must survive each save.
 */
const first = {
  Info: { id: 5, name: 'Hall' },
  appearance: { muted: 'false', infoMode: 'ON', matting: { enabled: 'true', matSize: '20' } },
  schedule: [{ id: 'a', channels: [7], daysOfWeek: ['1'], enabled: 'true' }],
  lock: { isLocked: 'false', keyOfTomorrow: 'kept' },
  sectionOfTomorrow: { kept: 'yes' },
};
let stored: StoredTvSettings;
const shown = () => store.getState().remote.current.settings as TvDeviceSettings;
const mute = (muted: boolean) => saveTvSettings('appearance', (held) => ({ ...held, muted }));
const setInfo = () => saveTvSettings('appearance', (held) => ({ ...held, infoMode: 'OFF' }));

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(reset());
  stored = first;
  store.dispatch(setCurrent({ id: 5, platform: 'tvOS', settings: convertServerSettingsObject(first) }));
  // Reads `stored` at the time of the call, so a later read sees earlier saves and the changes a
  // test makes directly.
  jest.mocked(getDeviceSettings).mockImplementation(async () => stored as never);
  jest.mocked(saveDeviceSettings).mockImplementation(async (_id, record) => (stored = record as never));
});

test('shows changes at once and saves them one by one, each on the newest record', async () => {
  const saves = [mute(true), setInfo()];
  // Neither save has been awaited yet, so both edits are shown before any answer.
  expect(shown().appearance).toMatchObject({ muted: true, infoMode: 'OFF' });
  // Renamed by another phone meanwhile.
  stored = { ...first, Info: { id: 5, name: 'Kitchen' } };
  // A read that starts during the saves returns their result.
  const read = readDisplaySettings({ id: 5, platform: 'tvOS' });
  expect(await Promise.all(saves)).toEqual([true, true]);
  expect(stored).toEqual({
    ...first,
    Info: { id: 5, name: 'Kitchen' },
    appearance: {
      ...stored.appearance,
      muted: 'true',
      infoMode: 'OFF',
      matting: { enabled: 'true', matSize: '20' },
    },
  });
  // A number missing from the record must not be written back as the text 'NaN'.
  expect(JSON.stringify(stored)).not.toContain('NaN');
  await saveTvSettings('appearance', (held) => ({ ...held, infoMode: undefined }));
  // Setting a field to undefined takes it out of the record, rather than keeping the stored 'OFF'.
  expect(stored.appearance?.infoMode).toBeUndefined();
  expect(await read).toEqual(convertServerSettingsObject(stored));
  // The other phone's name reaches the store too, since a successful save yields the whole
  // converted record.
  expect(shown().Info.name).toBe('Kitchen');

  await saveTvSettings('lock', (lock) => ({ ...lock, isLocked: true }));
  await saveTvSettings('schedule', (presets) => presets.map((preset) => ({ ...preset, enabled: false })));
  expect(stored.lock).toMatchObject({ isLocked: 'true', keyOfTomorrow: 'kept' });
  expect(stored.schedule).toMatchObject([{ id: 'a', channels: [7], daysOfWeek: ['1'], enabled: 'false' }]);
});

test('a change that is reported while a save reads the record is not undone', async () => {
  jest.mocked(getDeviceSettings).mockImplementationOnce(async () => {
    const old = stored;
    stored = { ...first, Info: { id: 5, name: 'Kitchen' } };
    // The report is counted before this call first waits, so it needs no await. The save sees the
    // count go from undefined to 1 and reads again, which returns 'Kitchen' instead of `old`.
    void readDisplaySettings({ id: 5, platform: 'tvOS' }, true);
    return old as never;
  });
  expect(await mute(true)).toBe(true);
  expect(stored).toMatchObject({ Info: { name: 'Kitchen' }, appearance: { muted: 'true' } });
});

test('what the app could not read goes back as it is stored, and a lost section is not written over', async () => {
  const appearance = { muted: 'false', imagePlaybackDuration: null, matting: null };
  stored = { ...first, appearance } as never;
  expect(await mute(true)).toBe(true);
  // Both null values go back as null, not as defaults from the conversion.
  expect(stored.appearance).toEqual({ ...appearance, muted: 'true' });

  stored = { ...first, schedule: null } as never;
  // With the whole schedule missing, even a change to another section is refused before anything
  // is sent. The one call counted below is the earlier save.
  expect(await mute(false)).toBe(false);
  expect(saveDeviceSettings).toHaveBeenCalledTimes(1);
});

test('a refusal takes back its own change only, and is told', async () => {
  // Undefined means refused. It applies to the first save only, and the second is accepted.
  jest.mocked(saveDeviceSettings).mockResolvedValueOnce(undefined);
  const saves = [mute(true), setInfo()];
  expect(await saves[0]).toBe(false);
  expect(shown().appearance).toMatchObject({ muted: false, infoMode: 'OFF' });
  expect(await saves[1]).toBe(true);
  // The second save builds on the stored record, which never took the mute, so 'false' remains.
  expect(stored.appearance).toMatchObject({ muted: 'false', infoMode: 'OFF' });

  // A failed read ends the save as a refusal does: the change is taken back and the user is told.
  jest.mocked(getDeviceSettings).mockResolvedValueOnce(undefined);
  expect(await mute(true)).toBe(false);
  expect(shown().appearance.muted).toBe(false);
  // One toast for the refused save and one for the failed read, none for the save that succeeded.
  expect(showShortToast).toHaveBeenCalledTimes(2);
});
