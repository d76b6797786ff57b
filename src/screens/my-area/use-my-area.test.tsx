/*
 * Runs useMyArea against mocked requests: the first read of the layout fails, the next return to
 * the screen repeats it, and one more return reads nothing.
 */
import { act, renderHook } from '@testing-library/react';

import { getMyAreaLayout } from '@/api/configuration-files';
import { getUserCounters } from '@/api/counters';

import { useMyArea } from './use-my-area';

jest.mock('@/actions/account/refresh-user', () => ({ refreshUser: async () => undefined }));
jest.mock('@/actions/displays/display-events/list-events', () => ({ followList: async () => undefined }));
jest.mock('@/api/configuration-files');
jest.mock('@/api/counters');
// Resolves to true, so no section is marked as unread and left for a retry.
jest.mock('./load-section', () => ({ loadSection: async () => true }));

test('a return to the screen loads again what has failed, and not what is fresh', async () => {
  const read = jest.mocked(getMyAreaLayout).mockRejectedValue(new Error('offline'));
  jest.mocked(getUserCounters).mockResolvedValue({});
  const { result } = renderHook(useMyArea);
  await act(() => result.current.load());
  // No sections while nothing is loading is how loadChanged recognises a failed first load.
  expect(result.current).toMatchObject({ sections: undefined, isLoading: false });

  read.mockResolvedValue([{ type: 'themes', visibility: true }]);
  await act(() => result.current.loadChanged());
  expect(result.current.sections).toHaveLength(1);
  await act(() => result.current.loadChanged());
  // One failed read and one successful one; a third would come from the last return.
  expect(read).toHaveBeenCalledTimes(2);
});
