import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { closeOnWayBack } from '@/platform/way-back';

/**
 * While something lies over the screen, Android's back key, the Escape key and the browser's way back close it, the
 * foremost first; not from below another page. Windows on a `Modal` have their `onRequestClose` for that.
 */
export function useCloseOnWayBack(isOpen: boolean, close: () => void) {
  const closeNow = useEffectEvent(close);
  const isInFront = useIsFocused() && isOpen;
  useEffect(() => (isInFront ? closeOnWayBack(() => closeNow()) : undefined), [isInFront]);
}
