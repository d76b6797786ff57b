import { useCallback, useState } from 'react';
import type { ViewToken } from 'react-native';

/** Rows that scroll past quickly don't count as seen. */
const VIEWABILITY = { itemVisiblePercentThreshold: 1, minimumViewTime: 250 };

/** Keys of the rows that were scrolled into view, and the props that the list needs to report them. */
export function useSeenRows() {
  const [seen, setSeen] = useState<ReadonlySet<string>>(new Set());
  // Memoised, as the list doesn't accept another callback later.
  const onViewableItemsChanged = useCallback(({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const keys = viewableItems.map(({ key }) => key);
    setSeen((held) => (keys.every((key) => held.has(key)) ? held : new Set([...held, ...keys])));
  }, []);
  return { seen, seeingProps: { onViewableItemsChanged, viewabilityConfig: VIEWABILITY, extraData: seen } };
}
