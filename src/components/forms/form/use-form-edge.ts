import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT } from '@/theme/metrics';

/**
 * Space to leave at the bottom of a form. `inset` is the safe area, which inside the tabs belongs to the tab bar;
 * `floats` is the height of the player or display button above that bar.
 */
export function useFormEdge() {
  const { bottom } = useSafeAreaInsets();
  const isInTabs = useContext(BottomTabBarHeightContext) !== undefined;
  return isInTabs ? { inset: 0, floats: COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT } : { inset: bottom, floats: 0 };
}
