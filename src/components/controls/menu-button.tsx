/*
 * Draws one pressable menu line: an optional icon, a single line of text that takes up the free
 * width, and at the end either an icon or a loader. The press handler and the expanded state pass
 * straight through to the pressable, so opening and closing a section is the parent's business.
 * Icon colours fall back to the theme's title colour.
 */
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import {
  PressableOpacity,
  type PressableOpacityProps,
} from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

/**
 * Only these two pressable props are accepted; they travel in rest, and the row's own style is set
 * after them.
 */
interface MenuButtonProps extends Pick<PressableOpacityProps, 'onPress' | 'aria-expanded'> {
  text: string;
  textStyles?: StyleProp<TextStyle>;
  iconLeft?: IconName;
  iconLeftColor?: ColorValue;
  iconRight?: IconName;
  iconRightColor?: ColorValue;
  /** A row inside an expanded section. */
  isSubbutton?: boolean;
  /** What the row opens is still loading. */
  isLoading?: boolean;
}

/** A row of the menu. */
export function MenuButton({
  text,
  textStyles,
  iconLeft,
  iconLeftColor,
  iconRight,
  iconRightColor,
  isSubbutton = false,
  isLoading = false,
  ...rest
}: MenuButtonProps) {
  // The loader has the same size as the right icon, 26, and takes its place, so the text keeps its
  // width when loading starts or ends. It also shows in a row that has no right icon.
  const [styles, , colors] = useStyles(createStyles);
  return (
    <PressableOpacity {...rest} style={styles.row}>
      {iconLeft && (
        <Icon name={iconLeft} size={26} color={iconLeftColor ?? colors.title} style={styles.icon} />
      )}
      <Text numberOfLines={1} style={[styles.text, textStyles, isSubbutton && styles.subText]}>
        {text}
      </Text>
      {isLoading && <Loader type="inline" size={26} />}
      {iconRight && !isLoading && <Icon name={iconRight} size={26} color={iconRightColor ?? colors.title} />}
    </PressableOpacity>
  );
}

/**
 * subText is applied after the caller's textStyles, so a subbutton keeps its dark colour whatever
 * colour is passed in.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
    icon: { marginRight: 20 },
    text: {
      flex: 1,
      fontFamily: FONTS.medium,
      fontSize: 20,
      lineHeight: 23,
      color: colors.title,
    },
    subText: { color: colors.dark },
  });
