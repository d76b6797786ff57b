import { act, renderHook } from '@testing-library/react';

import { usePagedItems } from './use-paged-items';

it('offers another try where a list of an earlier visit could not be renewed', async () => {
  let answer: { id: number }[] | undefined = [{ id: 1 }];
  const keep = jest.fn();
  const { result, rerender } = renderHook(
    (filter: string) =>
      usePagedItems({ source: async () => answer, pageSize: 15, filter, kept: [[{ id: 1 }], keep] }),
    { initialProps: 'all' },
  );
  await act(async () => {});
  answer = undefined;
  await act(async () => rerender('portrait'));
  expect(result.current).toMatchObject({ isPageMissing: true, hasFailed: false, isRefreshing: false });

  answer = [{ id: 2 }];
  await act(async () => result.current.loadMore());
  expect(keep).toHaveBeenLastCalledWith([{ id: 2 }]);
  expect(result.current.isPageMissing).toBe(false);
});
