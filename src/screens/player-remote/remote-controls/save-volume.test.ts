/*
 * Runs saveVolume against the real store, while the mocked API keeps one record in a variable.
 * After each batch of saves, the saved and the edited settings must both equal that record.
 */
import { getDeviceSettings, saveDeviceSettings } from '@/api/displays';
import type { PlayerDeviceSettings } from '@/models/display';
import { setCurrent } from '@/store/remote';
import { store } from '@/store/store';

import { saveVolume } from './save-volume';

jest.mock('@/api/displays');
jest.mock('@/platform/short-toast');

const settings = (Volume: number, Brightness: number) =>
  ({
    Info: { id: 5 },
    Appearance: { Volume, VolumeMute: false, Brightness },
  }) as unknown as PlayerDeviceSettings;

test('leaves no unsaved edits behind, whatever others change and whichever save is refused', async () => {
  let stored = settings(10, 10);
  store.dispatch(setCurrent({ id: 5, platform: 'tizen', settings: stored, tempSettings: stored }));
  jest.mocked(getDeviceSettings).mockImplementation(async () => stored as never);
  jest.mocked(saveDeviceSettings).mockImplementation(async (_, record) => {
    stored = record as never;
    return record;
  });
  // Starts all saves without waiting in between, so that they overlap; the results keep the order
  // of the volumes.
  const save = async (volumes: number[]) => {
    const results = await Promise.all(volumes.map((volume) => saveVolume(volume, false)));
    const { settings: saved, tempSettings: edited } = store.getState().remote.current;
    expect([saved, edited]).toEqual([stored, stored]);
    return results;
  };

  // The record's brightness is now 30 while the store still holds 10, and both saves have to keep
  // the 30.
  stored = settings(10, 30);
  expect(await save([20, 40])).toEqual([true, true]);
  expect(stored).toEqual(settings(40, 30));
  // Refuses only the first save of the pair, so 50 is dropped and 60 is stored.
  jest.mocked(saveDeviceSettings).mockResolvedValueOnce(undefined);
  expect(await save([50, 60])).toEqual([false, true]);
  // No later save covers up this refusal: the edited volume itself has to go back from 70 to 60.
  jest.mocked(saveDeviceSettings).mockResolvedValueOnce(undefined);
  expect(await save([70])).toEqual([false]);
  expect(stored).toEqual(settings(60, 30));
});
