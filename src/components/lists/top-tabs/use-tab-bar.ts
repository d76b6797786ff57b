import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

const INDICATOR_MARGIN = 5;

/** The tab bar options that most screens share. */
export function useTabBar(tabWidth: number, lineColor?: string): MaterialTopTabNavigationOptions {
  const [styles, accentColor, colors] = useStyles(createStyles);
  return {
    lazy: true,
    tabBarScrollEnabled: true,
    tabBarItemStyle: [styles.tab, { width: tabWidth }],
    tabBarLabelStyle: styles.label,
    tabBarActiveTintColor: accentColor,
    tabBarInactiveTintColor: colors.text,
    tabBarIndicatorStyle: [styles.indicator, { width: tabWidth - 2 * INDICATOR_MARGIN }],
    tabBarStyle: [styles.bar, { borderBottomColor: lineColor ?? colors.menuSeparator }],
  };
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    bar: {
      height: 44,
      borderBottomWidth: 0.5,
      backgroundColor: colors.background,
      boxShadow: 'none',
    },
    tab: { minHeight: 44, padding: 0 },
    label: {
      margin: 0,
      fontFamily: FONTS.medium,
      fontSize: 15,
      lineHeight: 18,
      textTransform: 'capitalize',
    },
    indicator: { height: 2, marginHorizontal: INDICATOR_MARGIN, backgroundColor: colors.accentColor },
  });
