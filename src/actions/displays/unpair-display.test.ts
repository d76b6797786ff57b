/*
 * Checks unpairDisplay when the deletion gets no answer, so that the display list has to decide.
 * Only a list that was read and lacks the display lets the app forget it and leave its remote;
 * otherwise a toast appears and the display stays selected.
 */
import { deleteGroupsAndDevices, getDevicesAndGroupsByUser } from '@/api/displays';
import type { DisplayDevice } from '@/models/display';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { setCurrent, setDevices } from '@/store/remote';
import { reset, store } from '@/store/store';

import { unpairDisplay } from './unpair-display';

jest.mock('@/api/displays');
jest.mock('@/platform/short-toast');

const display = { id: 5, name: 'Kitchen', platform: 'tizen' } as DisplayDevice;
const other = { id: 6, name: 'Hall', platform: 'tizen' } as DisplayDevice;
const OOPS = 'Oops! Something went wrong';

// The columns are the list that is read, the expected navigation and the expected toasts.
test.each([
  ['it has gone from the list', [other], [['MyDisplays']], []],
  ['it is still in the list', [display, other], [], [[OOPS]]],
  ['no list can be read', undefined, [], [[OOPS]]],
])('an unpairing whose answer got lost: %s', async (_, listed, moves, toasts) => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue();
  // The remote is the current route, as it is when someone unpairs from there.
  const getState = () => ({ index: 0, routes: [{ key: 'remote', name: 'Remote' }] });
  jest
    .spyOn(NavigationService, 'getNavigator')
    .mockReturnValue({ getState, getRootState: getState } as never);
  store.dispatch(reset());
  store.dispatch(setDevices([{ id: '0', devices: [display, other] }]));
  store.dispatch(setCurrent(display));
  // No answer counts as not accepted, which leads to the check of the list.
  jest.mocked(deleteGroupsAndDevices).mockResolvedValue(undefined);
  jest
    .mocked(getDevicesAndGroupsByUser)
    .mockResolvedValue(listed && { devices: [{ id: '0', devices: listed }] });

  // Awaited only after the timers have run: with a fake clock, a wait inside would otherwise never
  // end.
  const unpairing = unpairDisplay(5, 'MyDisplays');
  await jest.runAllTimersAsync();
  await unpairing;
  expect(navigate.mock.calls).toEqual(moves);
  expect(jest.mocked(showShortToast).mock.calls).toEqual(toasts);
  // Navigation is expected just where the display is gone, and there the selection is cleared too.
  expect(store.getState().remote.current.id).toBe(moves.length ? undefined : 5);
  jest.useRealTimers();
});
