import { attachDevice, getDevicesAndGroupsByUser } from '@/api/displays';
import type { DisplayDevice } from '@/models/display';
import { isDeviceAvailInList } from '@/models/display-groups';
import { setDevices } from '@/store/remote';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { pairDisplay } from './pair-display';

jest.mock('@/api/displays');

test('a paired display is in the list even when no new one can be read', async () => {
  jest.useFakeTimers();
  store.dispatch(setUserData({ id: 1 } as never));
  store.dispatch(setDevices([{ id: '71', name: 'Gallery', devices: [] }]));
  const display = { id: 906, name: 'Hall', platform: 'tizen' } as DisplayDevice;
  jest.mocked(attachDevice).mockResolvedValue({ data: display });
  jest.mocked(getDevicesAndGroupsByUser).mockResolvedValue(undefined);
  const pairing = pairDisplay({ id: '906', code: '1234' });
  await jest.runAllTimersAsync();
  expect(await pairing).toBe(display);
  const { devices, current, recentDevices } = store.getState().remote;
  expect(isDeviceAvailInList(devices, 906)).toBe(true);
  expect([current.id, recentDevices]).toEqual([906, [906]]);
  jest.useRealTimers();
});
