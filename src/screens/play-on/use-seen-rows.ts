import { useCallback, useState } from 'react';
import type { ViewToken } from 'react-native';

/** A row that only flies by was not seen. */
const VIEWABILITY = { itemVisiblePercentThreshold: 1, minimumViewTime: 250 };

/** The rows of a list that somebody has scrolled to, by their keys, and what the list needs to tell them. */
export function useSeenRows() {
  const [seen, setSeen] = useState<ReadonlySet<string>>(new Set());
  // The list takes no other one later.
  const onViewableItemsChanged = useCallback(({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const keys = viewableItems.map(({ key }) => key);
    setSeen((held) => (keys.every((key) => held.has(key)) ? held : new Set([...held, ...keys])));
  }, []);
  return { seen, seeingProps: { onViewableItemsChanged, viewabilityConfig: VIEWABILITY, extraData: seen } };
}
