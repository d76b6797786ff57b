import { useEffect } from 'react';

import type { Identified, ListPager } from './pager';

type SharedPager = Pick<ListPager<Identified>, 'onEndReached' | 'getFlags'>;

const pagers = new Map<string, SharedPager>();

/** One list has one pager: pages that leaf through it read on with that of the list's screen, by the list's name. */
export function useSharedPager(name: string | undefined, pager: SharedPager) {
  useEffect(() => {
    if (name === undefined) return;
    pagers.set(name, pager);
    return () => {
      if (pagers.get(name) === pager) pagers.delete(name);
    };
  }, [name, pager]);
}

/** Loads the list's next page, or waits for the one that is on its way. True once there are no more. */
export async function readOn(name: string): Promise<boolean> {
  const pager = pagers.get(name);
  await pager?.onEndReached();
  return pager?.getFlags().endReached ?? true;
}
