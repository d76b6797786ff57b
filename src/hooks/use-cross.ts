import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { closeOnEscape } from '@/platform/way-back';

/** A page that came up over another and has a cross closes like a window: the Escape key presses the cross. */
export function useCross(close: () => void, hasCross = true) {
  const isInFront = useIsFocused();
  const closeNow = useEffectEvent(close);
  const isOpen = hasCross && isInFront;
  useEffect(() => (isOpen ? closeOnEscape(() => closeNow()) : undefined), [isOpen]);
}
