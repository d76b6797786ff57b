import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useKeyboardHeight } from '@/platform/keyboard';
import { COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT, TAB_BAR_HEIGHT } from '@/theme/metrics';

/**
 * Space to leave at the bottom of a form. `keyboard` is what the keyboard covers of it; the form's outermost view takes
 * it as padding. Above that, `inset` is the safe area, which inside the tabs belongs to the tab bar, and `floats` the
 * height of the player or display button above that bar.
 */
export function useFormEdge() {
  const { bottom } = useSafeAreaInsets();
  const isInTabs = useContext(BottomTabBarHeightContext) !== undefined;
  const below = isInTabs ? TAB_BAR_HEIGHT + bottom : 0;
  const keyboard = Math.max(0, useKeyboardHeight() - below);
  const above = (height: number) => Math.max(0, height - keyboard);
  return isInTabs
    ? { keyboard, inset: 0, floats: above(COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT) }
    : { keyboard, inset: above(bottom), floats: 0 };
}
