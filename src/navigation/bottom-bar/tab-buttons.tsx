/*
 * Draws the tab buttons in a bar that shrinks as the player's sheet opens. Labels, icons and
 * colours come from an ordinary render, driven by the selected index, the theme and the store's
 * layout settings. Height, paddings and borders follow the shared value `expansion` instead, so
 * the bar can move with the sheet without rendering again. Presses go through NavigationService,
 * and the new index returns as `selected`.
 */
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { type IconName, isIconName } from '@/theme/icon-names';
import { isIOS, TAB_BAR_HEIGHT } from '@/theme/metrics';

interface TabButton {
  route: RouteName;
  label: string;
  icon: IconName;
}

interface TabButtonsProps {
  /** Index of the selected tab. */
  selected: number;
  /** How far the player's sheet is open, from 0 to 1; the bar shrinks to nothing as it opens. */
  expansion: SharedValue<number>;
}

export function TabButtons({ selected, expansion }: TabButtonsProps) {
  const { homeTabText, homeTabIcon } = useAppSelector((root) => root.layouts.discoverLayoutConfig);
  const { bottom } = useSafeAreaInsets();
  const [styles, accentColor, colors, isDarkTheme] = useStyles(createStyles);
  const texts = translate('tabs');
  const restColor = isDarkTheme ? colors.whiteText : colors.text;
  // Only the light theme outside iOS has a line below the bar as well.
  const bottomBorder = isIOS || isDarkTheme ? 0 : 1;

  // With an inset of 34 the bar is 88 high when the sheet is closed and 44 when it is half open. A
  // padding of 10 is 7.5 at 0.45, 5 at 0.9 and 0 at 1. Clamping matters if the position ever
  // leaves 0 to 1: without it, sizes could turn negative or outgrow the closed bar.
  const shrinkingStyle = useAnimatedStyle(() => {
    const position = expansion.get();
    // The paddings keep half of their size until the bar is nearly gone.
    const edge = (size: number) =>
      interpolate(position, [0, 0.9, 1], [size, size / 2, 0], Extrapolation.CLAMP);
    return {
      height: interpolate(position, [0, 1], [TAB_BAR_HEIGHT + bottom, 0], Extrapolation.CLAMP),
      paddingTop: edge(isIOS ? 10 : 5),
      paddingBottom: edge(isIOS ? bottom : bottom + 5),
      borderTopWidth: edge(0.5),
      borderBottomWidth: edge(bottomBorder),
    };
  });

  // Keep this in the order of the navigator's tab routes, since `selected` is a position in both.
  // The icon's name comes from layout data and may be one that the app doesn't have, so it is
  // checked before use; the label is replaced only if it is null or undefined.
  const buttons: TabButton[] = [
    {
      route: 'Home',
      label: homeTabText ?? texts.discover,
      icon: isIconName(homeTabIcon) ? homeTabIcon : 'discover',
    },
    { route: 'Search', label: texts.search, icon: 'search' },
    { route: 'MyAreaTabs', label: texts.myArea, icon: 'my-area-saved' },
  ];

  return (
    <Animated.View role="tablist" style={[styles.bar, shrinkingStyle]}>
      {buttons.map(({ route, label, icon }, index) => {
        const isSelected = index === selected;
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
    </Animated.View>
  );
}

/**
 * Icons and labels keep their size while the bar gets lower, so `overflow` has to cut them off.
 * The border widths are missing here because the animated style sets them.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      overflow: 'hidden',
      backgroundColor: colors.background,
      borderColor: colors.tabBarTopBorder,
    },
    button: { flex: 1, alignItems: 'center' },
    label: { marginTop: 2, fontFamily: FONTS.medium, fontSize: 10, textAlign: 'center' },
  });
