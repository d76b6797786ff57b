/*
 * Checks what `loadPlayerSettings` does with an edit that is made while the request is under way:
 * it is merged into the loaded settings or replaced by them, depending on `areOpen`.
 */
import { getGroupSettings } from '@/api/displays';
import type { PlayerDeviceSettings } from '@/models/display';
import { setCurrent, setTempSettings } from '@/store/remote';
import { store } from '@/store/store';

import { loadPlayerSettings } from './load-player-settings';

jest.mock('@/api/displays');

const settings = (Volume: number, Brightness: number) =>
  ({ Info: { id: '71' }, Appearance: { Volume, Brightness } }) as unknown as PlayerDeviceSettings;

test.each([
  ['stay while the settings are open', true, settings(80, 20)],
  ['are forgotten once they are left', false, settings(10, 20)],
])('edits made while a group is read %s', async (_, areOpen, edited) => {
  const held = settings(10, 10);
  store.dispatch(setCurrent({ id: '71', devices: [], settings: held, tempSettings: held }));
  // The person turns the volume from 10 to 80 while the brightness changes from 10 to 20 on the
  // server. Merged, that gives 80 and 20; without the edit, 10 and 20.
  jest.mocked(getGroupSettings).mockImplementation(async () => {
    store.dispatch(setTempSettings(settings(80, 10)));
    return settings(10, 20);
  });
  expect(await loadPlayerSettings(() => areOpen)).toBe(true);
  expect(store.getState().remote.current).toMatchObject({
    settings: settings(10, 20),
    tempSettings: edited,
  });
});
