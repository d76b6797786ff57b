import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { closePage } from '@/routes/close-routes';
import { fromPage, type Place } from '@/routes/place';

/**
 * The screen as the place that a response belongs to; in a pager only the page in front is. `close` removes the
 * page even from below others, unless the person has swiped on.
 */
export function usePlace(isActive = true): { here: Place; close: () => void } {
  const { key } = useRoute();
  const isShown = useRef(isActive);
  useEffect(() => {
    isShown.current = isActive;
    return () => {
      isShown.current = false;
    };
  }, [isActive]);
  return {
    here: () => fromPage(key, () => isShown.current),
    close: () => {
      if (isShown.current) closePage(key);
    },
  };
}
