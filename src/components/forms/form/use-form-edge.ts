import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT } from '@/theme/metrics';

/**
 * What lies below the last thing of a form: the `inset` of the phone's own edge, or what `floats` inside the tabs. These
 * have the edge there, and above them stands the player or the display button.
 */
export function useFormEdge() {
  const { bottom } = useSafeAreaInsets();
  const isInTabs = useContext(BottomTabBarHeightContext) !== undefined;
  return isInTabs ? { inset: 0, floats: COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT } : { inset: bottom, floats: 0 };
}
