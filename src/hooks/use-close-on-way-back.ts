import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { closeOnWayBack } from '@/platform/way-back';

/**
 * While something covers the screen, Android's back button, the Escape key and the browser's back button close it,
 * the topmost first; not while another page is in front. Windows based on `Modal` have `onRequestClose` for that.
 */
export function useCloseOnWayBack(isOpen: boolean, close: () => void) {
  const closeNow = useEffectEvent(close);
  const isInFront = useIsFocused() && isOpen;
  useEffect(() => (isInFront ? closeOnWayBack(() => closeNow()) : undefined), [isInFront]);
}
