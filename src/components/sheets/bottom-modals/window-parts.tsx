/** The bars that the modal windows share. */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

/** The outline of a window; in the dark theme a thin border separates it from the screen. */
export const createWindowStyle = (colors: ThemeColors, isDarkTheme: boolean): ViewStyle => ({
  width: '100%',
  maxWidth: MAX_SCREEN_WIDTH,
  flexShrink: 1,
  borderRadius: 15,
  borderWidth: isDarkTheme ? 1 : 0,
  borderColor: colors.charcoalGray,
  overflow: 'hidden',
});

interface TitleBarProps {
  title: string;
  height: number;
  /**
   * Applied after the bar's own title style, so it wins: ModalSelectMenu uses it to make the title
   * bold.
   */
  titleStyle?: StyleProp<TextStyle>;
}

/**
 * The caller sets the height, since windows differ. The title stays on one line and is cut when it
 * is too long for the bar.
 */
export function TitleBar({ title, height, titleStyle }: TitleBarProps) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={[styles.titleBar, { height }]}>
      <Text role="heading" numberOfLines={1} style={[styles.title, titleStyle]}>
        {title}
      </Text>
    </View>
  );
}

interface TextButtonProps {
  text?: string;
  onPress?: () => void;
  /**
   * Comes after the button's flex: 1, so a caller can limit its share of the row: with a maxWidth
   * of 120 the button stops there and its neighbour grows.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Shares the width of its row with the other buttons. */
export function TextButton({ text, onPress, style, textStyle }: TextButtonProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity onPress={onPress} style={[styles.button, style]}>
      <Text numberOfLines={1} style={[styles.buttonText, textStyle]}>
        {text}
      </Text>
    </PressableOpacity>
  );
}

/** Shows that there is more to scroll to. */
export function ScrollHint() {
  const [styles] = useStyles(createStyles);
  // Touches pass through the dots to the list under them, and screen readers skip them because
  // they carry no information of their own.
  return (
    <View style={styles.hint} aria-hidden>
      <Text style={styles.hintText}>...</Text>
    </View>
  );
}

/**
 * The hint's bottom counts from the window's edge: 56 for the row of buttons plus 20 of space, so
 * 76. If the height of the buttons changes, that 56 has to change with it, or the dots move onto
 * the buttons or away from them.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    titleBar: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 20,
      borderBottomWidth: 1,
      borderBottomColor: colors.tabBarTopBorder,
    },
    title: {
      fontFamily: FONTS.medium,
      fontSize: 16,
      textTransform: 'uppercase',
      color: colors.title,
    },
    button: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
    buttonText: {
      fontFamily: FONTS.medium,
      fontSize: 16,
      textTransform: 'uppercase',
      color: colors.accentColor,
    },
    hint: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 56 + 20,
      alignItems: 'center',
      pointerEvents: 'none',
    },
    hintText: { fontFamily: FONTS.medium, fontSize: 26, lineHeight: 26, color: colors.text },
  });
