import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { closePage } from '@/routes/close-routes';
import { type Place, rememberPlace } from '@/routes/place';

/**
 * The screen as the place that an answer belongs to; in a pager only the page in front is. `close` takes it away also
 * from below others, unless the person has swiped on.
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
    here: () => rememberPlace(() => isShown.current, { key })(),
    close: () => {
      if (isShown.current) closePage(key);
    },
  };
}
