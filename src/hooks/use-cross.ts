import { useIsFocused } from '@react-navigation/native';

import { useWayBack } from './use-way-back';

/** A page that came up over another and has a cross closes like a window: the Escape key presses the cross. */
export function useCross(close: () => void, hasCross = true) {
  const isInFront = useIsFocused();
  useWayBack(hasCross && isInFront, close);
}
