/*
 * Draws one tab of the strip, with an icon and a name, for a display as well as for the fixed
 * tabs. The open tab gets its own colors and is disabled, so pressing it again does nothing.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import type { DisplayPlatform } from '@/models/display';
import { getDeviceIcon } from '@/models/display-platforms';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { PLAYER_WITH_DEVICES_TAB_HEIGHT } from '@/theme/metrics';

/**
 * An upper limit: short names make narrower tabs, and long ones lose their middle, so that start
 * and end stay readable.
 */
const TAB_WIDTH = 154;

/**
 * Icons for tabs without a platform. The keys also define TabType, so a new entry here is a new
 * type of tab, and its value is checked against the known icon names.
 */
const TYPE_ICONS = {
  player: 'mobile-phone',
  allDevices: 'displays',
  addScreen: 'add-new-display',
} as const satisfies Record<string, IconName>;

export type TabType = keyof typeof TYPE_ICONS;

interface DisplayButtonProps {
  /** A display, or another tab of the strip, such as the phone's player. */
  data: { name?: string; platform?: DisplayPlatform; type?: TabType };
  /** The tab that is open. */
  isSelected?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  /**
   * Can be left out for the open tab, which is disabled anyway.
   */
  onPress?: () => void;
}

export function DisplayButton({ data, isSelected = false, containerStyles, onPress }: DisplayButtonProps) {
  const [styles, , colors] = useStyles(createStyles);
  // The type matters only without a platform: a tab with the type 'allDevices' and the platform
  // 'tizen' gets the platform's icon. With neither, the icon of addScreen is used.
  const { name, platform, type = 'addScreen' } = data;
  // Shared by the icon and the name, so both change together.
  const color = isSelected ? colors.filterTabActiveText : colors.filterTabText;

  return (
    <PressableOpacity
      aria-label={name}
      aria-selected={isSelected}
      disabled={isSelected}
      hitSlop={6}
      onPress={onPress}
      style={[styles.tab, isSelected && styles.selected, containerStyles]}
    >
      <Icon name={platform ? getDeviceIcon(platform) : TYPE_ICONS[type]} size={18} color={color} />
      <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.name, { color }]}>
        {name}
      </Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    tab: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      maxWidth: TAB_WIDTH,
      height: PLAYER_WITH_DEVICES_TAB_HEIGHT,
      paddingHorizontal: 12,
      borderRadius: PLAYER_WITH_DEVICES_TAB_HEIGHT / 2,
      backgroundColor: colors.filterTabBackground,
    },
    selected: { backgroundColor: colors.filterTabActiveBackground },
    name: { flexShrink: 1, fontFamily: FONTS.medium, fontSize: 13 },
  });
