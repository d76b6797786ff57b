/*
 * Draws a row of three tab buttons at the foot of the screen. The navigator's state says which one
 * is selected, while the store's layout settings may replace the text and icon of the first. A
 * press doesn't touch that state directly: it goes through NavigationService, and the new
 * selection comes back with the next `state`.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/icon/icon';
import { PressableOpacity } from '@/components/pressable-opacity/pressable-opacity';
import { Text } from '@/components/text/text';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { isIOS } from '@/theme/metrics';

/** Without the safe area below it. */
export const TAB_BAR_HEIGHT = 54;

interface TabButton {
  route: RouteName;
  label: string;
  icon: IconName;
}

export function BottomBar({ state }: Pick<BottomTabBarProps, 'state'>) {
  const { homeTabText, homeTabIcon } = useAppSelector((root) => root.layouts.discoverLayoutConfig);
  const { bottom } = useSafeAreaInsets();
  const [styles, accentColor, colors, isDarkTheme] = useStyles(createStyles);
  const texts = translate('tabs');
  // Colour of the tabs that aren't selected; the selected one takes the accent colour in either
  // theme.
  const restColor = isDarkTheme ? colors.whiteText : colors.text;

  // The order has to match the navigator's tab routes, because the selected button is found by
  // comparing its position here with `state.index`. The fallbacks step in for null or undefined
  // only, so an empty text from the layout would be shown as it is.
  const buttons: TabButton[] = [
    { route: 'Home', label: homeTabText ?? texts.discover, icon: homeTabIcon ?? 'discover' },
    { route: 'Search', label: texts.search, icon: 'search' },
    { route: 'MyAreaTabs', label: texts.myArea, icon: 'my-area-saved' },
  ];

  // The safe area is added to the height, not to a padding: with an inset of 34 the bar is 54 + 34
  // = 88 high, and the extra room lies below the labels.
  return (
    <View role="tablist" style={[styles.bar, { height: TAB_BAR_HEIGHT + bottom }]}>
      {buttons.map(({ route, label, icon }, index) => {
        const isSelected = index === state.index;
        const color = isSelected ? accentColor : restColor;
        return (
          <PressableOpacity
            key={route}
            role="tab"
            aria-label={label}
            aria-selected={isSelected}
            onPress={() => NavigationService.navigate(route)}
            style={styles.button}
          >
            <Icon name={icon} size={28} color={color} />
            <Text style={[styles.label, { color }]}>{label}</Text>
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      paddingTop: isIOS ? 10 : 5,
      backgroundColor: colors.background,
      borderTopWidth: 0.5,
      borderTopColor: colors.tabBarTopBorder,
    },
    button: { flex: 1, alignItems: 'center' },
    label: { marginTop: 2, fontFamily: 'CentraNo2-Medium', fontSize: 10, textAlign: 'center' },
  });
