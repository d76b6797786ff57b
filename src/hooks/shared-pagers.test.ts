import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';

import { readOn } from './shared-pagers';
import { useLazyLoad } from './use-lazy-load';

const served = Array.from({ length: 40 }, (_, id) => ({ id }));

it('lets other pages read on in a list, and wait with it for a page that is on its way', async () => {
  const source = jest.fn(async (limit: number, offset: number) => served.slice(offset, offset + limit));
  const { result, unmount } = renderHook(() => {
    const [items, setItems] = useState<{ id: number }[]>([]);
    return { items, ...useLazyLoad([items], [setItems], [source], 15, 1, 'works') };
  });
  await act(() => result.current.init());
  await act(async () => {
    void result.current.onEndReached();
    expect(await readOn('works')).toBe(false);
  });
  expect(result.current.items).toEqual(served.slice(0, 30));
  await act(() => readOn('works'));
  await act(async () => expect(await readOn('works')).toBe(true));
  expect(result.current.items).toEqual(served);
  expect(source.mock.calls.map(([, offset]) => offset)).toEqual([0, 15, 30, 40]);

  unmount();
  expect(await readOn('works')).toBe(true);
});
