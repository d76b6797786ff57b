import { useEffect, useState } from 'react';
import type { ViewToken } from 'react-native';

import { deviceType } from '@/platform/device';

const REST = 1000;

export interface Viewability {
  viewabilityConfig: { itemVisiblePercentThreshold: number };
  onViewableItemsChanged: (change: { viewableItems: ViewToken[] }) => void;
}

/**
 * Selects the one card of a vertical list whose film plays: the last fully visible one, once the list has stopped.
 * None on tablets, which show too many cards at once. `viewabilityProps` are for the list.
 */
export function usePlayingCard() {
  const [currentIndex, setCurrentIndex] = useState<number | null>(null);
  // Lists don't accept a new handler after mounting.
  const [watch] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const viewabilityProps: Viewability = {
      viewabilityConfig: { itemVisiblePercentThreshold: 100 },
      onViewableItemsChanged: ({ viewableItems }) => {
        if (deviceType === 'Tablet') return;
        clearTimeout(timer);
        const last = viewableItems.at(-1);
        if (!last) return setCurrentIndex(null);
        timer = setTimeout(() => setCurrentIndex(last.index), REST);
      },
    };
    return { viewabilityProps, stop: () => clearTimeout(timer) };
  });
  useEffect(() => watch.stop, [watch]);

  return { currentIndex, viewabilityProps: watch.viewabilityProps };
}
