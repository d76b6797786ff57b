import { render } from '@testing-library/react';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { act } from 'react';

import { KeepAwake } from '.';

jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: jest.fn(async () => undefined),
  deactivateKeepAwake: jest.fn(async () => undefined),
}));

const release = jest.mocked(deactivateKeepAwake);

test('what could not be released without a screen is released before the next one is held', async () => {
  const show = () => act(async () => render(<KeepAwake />));
  const first = await show();
  release.mockRejectedValueOnce(new Error('The current activity is no longer available'));
  await act(async () => first.unmount());
  expect(release).toHaveBeenCalledTimes(1);

  await show();
  expect(release).toHaveBeenCalledTimes(2);
  const [held] = jest.mocked(activateKeepAwakeAsync).mock.invocationCallOrder.slice(-1);
  expect(release.mock.invocationCallOrder[1]).toBeLessThan(held);

  (await show()).unmount();
  await act(async () => undefined);
  expect(release).toHaveBeenCalledTimes(3);
});
