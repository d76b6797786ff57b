/*
 * Draws an icon and a label as one pressable row. It keeps no state: the parent says whether the
 * row is busy or disabled, and renderIcon chooses between a given element, a named icon and the
 * loader.
 */
import { isValidElement, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

interface PopupButtonProps {
  text: string;
  /**
   * Only a name gets the standard size, the theme's colour and iconStyles; an element brings its
   * own look.
   */
  icon: IconName | ReactElement;
  onPress?: () => void;
  /** What the row opens is still loading: a loader replaces the icon. */
  loading?: boolean;
  titleStyles?: StyleProp<TextStyle>;
  iconStyles?: StyleProp<TextStyle>;
  disabled?: boolean;
}

/** A row of a context menu. */
export function PopupButton({
  text,
  icon,
  onPress,
  loading = false,
  titleStyles,
  iconStyles,
  disabled = false,
}: PopupButtonProps) {
  const [styles, , colors] = useStyles(createStyles);

  const renderIcon = () => {
    // This check comes first, so an element is drawn as it is, whatever loading says.
    if (isValidElement(icon)) return icon;
    if (!loading) {
      return <Icon name={icon as IconName} size={26} color={colors.title} style={iconStyles} />;
    }
    // The box has a fixed size, so the room kept for the loader doesn't depend on how the loader
    // measures itself.
    return (
      <View style={styles.loader}>
        <Loader size={hs(26)} />
      </View>
    );
  };

  // A loading row is announced as busy but can still be pressed; only disabled blocks onPress and
  // dims the row.
  return (
    <PressableOpacity
      aria-label={text}
      aria-busy={loading}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, disabled && styles.disabled]}
    >
      {renderIcon()}
      <Text style={[styles.title, titleStyles]}>{text}</Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: hs(30),
      paddingVertical: vs(2),
      marginVertical: vs(8),
    },
    disabled: { opacity: 0.5 },
    loader: { width: hs(26), height: vs(26) },
    title: {
      flexShrink: 1,
      marginLeft: hs(16),
      fontFamily: FONTS.medium,
      fontSize: vs(16),
      color: colors.title,
    },
  });
