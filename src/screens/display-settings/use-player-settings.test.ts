/*
 * Presses save twice at once, then once more after the first has ended, to show that only
 * overlapping saves are dropped.
 */
import { renderHook } from '@testing-library/react';
import { act } from 'react';

import { savePlayerSettings } from '@/actions/save-player-settings';

import { useSaving } from './use-player-settings';

jest.mock('@/actions/save-player-settings');

test('however often it is pressed, a save that is on its way goes once', async () => {
  jest.mocked(savePlayerSettings).mockResolvedValue(true);
  const { result } = renderHook(useSaving);
  // The edit returns the settings unchanged, since only the number of calls matters here.
  const press = () => result.current.save(() => (held) => held);
  // The second press comes before the first one shows.
  await act(async () => expect(await Promise.all([press(), press()])).toEqual([true, false]));
  expect(savePlayerSettings).toHaveBeenCalledTimes(1);
  // The lock must open again once a save has ended, so this press brings the count to two.
  await act(async () => void (await press()));
  expect(savePlayerSettings).toHaveBeenCalledTimes(2);
});
