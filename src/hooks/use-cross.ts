import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { closeOnEscape } from '@/platform/way-back';

/** For pages with a close button: the Escape key presses it. */
export function useCross(close: () => void, hasCross = true) {
  const isInFront = useIsFocused();
  const closeNow = useEffectEvent(close);
  const isOpen = hasCross && isInFront;
  useEffect(() => (isOpen ? closeOnEscape(() => closeNow()) : undefined), [isOpen]);
}
