import { useEffect } from 'react';

import type { Identified, ListPager } from './pager';

type SharedPager = Pick<ListPager<Identified>, 'onEndReached' | 'getFlags'>;

const pagers = new Map<string, SharedPager>();

/** Registers a list's pager by name, so that pages that swipe through the list can load more of it. */
export function useSharedPager(name: string | undefined, pager: SharedPager) {
  useEffect(() => {
    if (name === undefined) return;
    pagers.set(name, pager);
    return () => {
      if (pagers.get(name) === pager) pagers.delete(name);
    };
  }, [name, pager]);
}

/** Loads the list's next page, or waits for the running request. True once there are no more. */
export async function readOn(name: string): Promise<boolean> {
  const pager = pagers.get(name);
  await pager?.onEndReached();
  return pager?.getFlags().endReached ?? true;
}
