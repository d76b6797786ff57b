/*
 * Checks how the queue hook tells an empty queue from an unread one, by letting the mocked server
 * read fail, succeed and fail again. The hook runs against the real store, whose queue has no
 * content here, so the results differ only by the outcome of each read.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { restoreQueueFromServer } from '@/actions/displays/restore-queue';
import { store } from '@/store/store';

import { useTvQueue } from './use-tv-queue';

jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true }),
}));
jest.mock('@/actions/displays/display-events/list-events');
jest.mock('@/actions/displays/load-tv-status');
jest.mock('@/actions/displays/restore-queue');

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test('an empty queue stays empty when it can not be read again', async () => {
  const read = jest.mocked(restoreQueueFromServer).mockResolvedValue(false);
  const { result } = renderHook(useTvQueue, { wrapper });
  await waitFor(() => expect(result.current.hasFailed).toBe(true));

  read.mockResolvedValue(true);
  act(() => result.current.refresh());
  await waitFor(() => expect(result.current.isEmpty).toBe(true));

  read.mockResolvedValue(false);
  act(() => result.current.refresh());
  // `isEmpty` is already true from the second read, so waiting for it would pass at once; the end
  // of the refresh shows that the third read is through.
  await waitFor(() => expect(result.current.isRefreshing).toBe(false));
  expect([result.current.isEmpty, result.current.hasFailed]).toEqual([true, false]);
});
