import { useEffect, useState } from 'react';
import type { ViewToken } from 'react-native';

import { deviceType } from '@/platform/device';

const REST = 1000;

export interface Viewability {
  viewabilityConfig: { itemVisiblePercentThreshold: number };
  onViewableItemsChanged: (change: { viewableItems: ViewToken[] }) => void;
}

/**
 * The one card of a vertical list whose film plays: the last that is in view as a whole, once the list has
 * rested. Tablets show too many cards at once for one of them to come alive. `viewabilityProps` go to the list.
 */
export function usePlayingCard() {
  const [currentIndex, setCurrentIndex] = useState<number | null>(null);
  // Lists refuse another handler later on.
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
