/*
 * Checks that saving one change to an older player's settings leaves the rest of the stored record
 * as it was. The edit works on the converted settings, and the result is merged into the raw
 * record that the mocked request returned.
 */
import { getDeviceSettings, saveDeviceSettings } from '@/api/displays';
import { readPlayerSettings } from '@/models/read-player-settings';
import { setCurrent } from '@/store/remote';
import { store } from '@/store/store';

import { savePlayerSettings } from './save-player-settings';

jest.mock('@/api/displays');

test('what the app could not read goes back as it is stored', async () => {
  const stored = {
    Info: { id: 5, name: {} },
    Appearance: { Volume: '30', Brightness: '80', logoTitle: { Text: {} } },
    Schedule: [{ Name: 'Night', StartHour: null, Volume: [] }],
  };
  jest.mocked(getDeviceSettings).mockResolvedValue(stored as never);
  // Returning the record makes the save count as accepted.
  jest.mocked(saveDeviceSettings).mockImplementation(async (_id, record) => record);
  store.dispatch(setCurrent({ id: 5, platform: 'tizen', settings: readPlayerSettings(stored) }));
  const isSaved = await savePlayerSettings((held) => ({
    ...held,
    Appearance: { ...held.Appearance, Volume: 40 },
    Schedule: held.Schedule.map((preset) => ({ ...preset, IsChecked: true })),
  }));
  expect(isSaved).toBe(true);
  // Brightness goes back as the text '80', although the store holds the number 80. Only Volume and
  // IsChecked were edited, so only they differ from the stored record.
  expect(saveDeviceSettings).toHaveBeenCalledWith(5, {
    ...stored,
    Appearance: { ...stored.Appearance, Volume: 40 },
    Schedule: [{ ...stored.Schedule[0], IsChecked: true }],
  });
  expect(store.getState().remote.current.settings).toMatchObject({
    Appearance: { Volume: 40, Brightness: 80 },
  });
});
