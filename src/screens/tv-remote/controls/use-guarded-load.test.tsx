/*
 * Records isLoading on every render of useGuardedLoad, because the last result alone wouldn't show
 * a wrong first render after a new work.
 */
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';

import { setStatus } from '@/store/remote';
import { store } from '@/store/store';

import { useGuardedLoad } from './use-guarded-load';

test('a TV that begins another work counts as loading from the first moment, not as broken', async () => {
  const seen: boolean[] = [];
  const { result } = renderHook(
    () => {
      const { isLoading } = useGuardedLoad(() => Promise.resolve());
      seen.push(isLoading);
      return isLoading;
    },
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  // Lets the load that the mount puts off to a microtask start and finish.
  await act(async () => {});
  expect(result.current).toBe(false);

  // Drops the renders of the mount, so seen[0] is the first one after the dispatch.
  seen.length = 0;
  await act(async () => void store.dispatch(setStatus({ current_status: { currentArtwork: 1003 } })));
  expect(seen[0]).toBe(true);
  expect(result.current).toBe(false);
});
