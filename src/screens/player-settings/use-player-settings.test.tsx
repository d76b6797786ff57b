/*
 * Runs the saving hooks against the real store, with only the request to the player mocked. The
 * cases cover repeated presses, edits made while a save is pending, and a record that somebody
 * else changed meanwhile. Since the store is shared by the cases, those that depend on its
 * settings first dispatch their own current display.
 */
import { renderHook } from '@testing-library/react';
import { act } from 'react';
import { Provider } from 'react-redux';

import { savePlayerSettings } from '@/actions/displays/save-player-settings';
import type { PlayerDeviceSettings } from '@/models/display';
import { setCurrent, setSettings } from '@/store/remote';
import { store } from '@/store/store';

import { SCHEDULE } from './settings-parts';
import { editSettings, useSaving, useSettingsPart } from './use-player-settings';

jest.mock('@/actions/displays/save-player-settings');

test('however often it is pressed, a save that is on its way goes once', async () => {
  jest.mocked(savePlayerSettings).mockResolvedValue(true);
  // Needs no Provider, as useSaving reads and dispatches through the imported store. The edit
  // below returns the record as it is, since only the number of calls matters.
  const { result } = renderHook(useSaving);
  const press = () => result.current.save(() => (held) => held);
  // The second press comes before the first render.
  await act(async () => expect(await Promise.all([press(), press()])).toEqual([true, false]));
  expect(savePlayerSettings).toHaveBeenCalledTimes(1);
  await act(async () => void (await press()));
  // Once the first save has settled, a new press goes through again.
  expect(savePlayerSettings).toHaveBeenCalledTimes(2);
});

const settings = (Volume: number, Brightness: number) =>
  ({ Info: { id: 5 }, Appearance: { Volume, Brightness } }) as unknown as PlayerDeviceSettings;
const edit = (fields: object) =>
  editSettings((held) => ({ ...held, Appearance: { ...held.Appearance, ...fields } }));

// The last column is the brightness expected afterwards: 30 as saved, or 20 as it was edited
// before the refused save.
test.each([
  ['taken', true, 30],
  ['refused', false, 20],
])('what is changed while a save is on its way stays when that is %s', async (_, isTaken, Brightness) => {
  const held = settings(10, 10);
  store.dispatch(setCurrent({ id: 5, platform: 'tizen', settings: held, tempSettings: held }));
  // Volume and brightness go from 10 and 10 to 50 and 20. The save then sends 50 and 30, and
  // during it the volume is set back to 10.
  edit({ Volume: 50, Brightness: 20 });
  jest.mocked(savePlayerSettings).mockImplementation(async () => {
    // An edit made during the save counts, even back to the old value.
    edit({ Volume: 10 });
    if (isTaken) store.dispatch(setSettings(settings(50, 30)));
    return isTaken;
  });
  const { result } = renderHook(useSaving);
  await act(
    async () =>
      void (await result.current.save(() => (record) => ({
        ...record,
        Appearance: { ...record.Appearance, Volume: 50, Brightness: 30 },
      }))),
  );
  // After a refusal, the volume 10 differs from the 50 that was sent, so it stays; the brightness
  // still equals the 30 that was sent, so it returns to 20.
  expect(store.getState().remote.current.tempSettings).toMatchObject({
    Appearance: { Volume: 10, Brightness },
  });
});

test('a part is saved with what somebody else has changed in it meanwhile', async () => {
  const schedule = (...presets: [Name: string, Volume: number][]) =>
    ({
      Schedule: presets.map(([Name, Volume]) => ({ Name, Volume })),
      Appearance: {},
    }) as PlayerDeviceSettings;
  const held = schedule(['Day', 50], ['Night', 0]);
  store.dispatch(setCurrent({ id: '71', devices: [], settings: held, tempSettings: held }));
  jest.mocked(savePlayerSettings).mockResolvedValue(true);
  editSettings(() => schedule(['Day', 80], ['Night', 0]));

  // useSettingsPart reads the settings through selectors, so unlike useSaving it needs the
  // Provider.
  const { result } = renderHook(() => useSettingsPart(SCHEDULE), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => result.current.save());
  // The mock received a function, not a record. Calling it with a newer record shows what would be
  // sent to the player.
  const [change] = jest.mocked(savePlayerSettings).mock.lastCall!;
  const { Schedule } = change(schedule(['Day', 50], ['Night', 10], ['Noon', 30]));
  // Day is 80 from the edit here, while Night at 10 and the added Noon come from the newer record.
  expect(Schedule).toEqual(schedule(['Day', 80], ['Night', 10], ['Noon', 30]).Schedule);
});
