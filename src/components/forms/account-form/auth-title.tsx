import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useKeyboardHeight } from '@/platform/keyboard';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

/** The title of an account form. On a phone it makes room for the keyboard. */
export function AuthTitle({ text }: { text: string }) {
  const [styles] = useStyles(createStyles);
  const { width, height } = useDebouncedWindowDimensions();
  const isKeyboardShown = useKeyboardHeight() > 0;
  // The keyboard of a screen above is none of our business.
  const isFocused = useIsFocused();
  if (isKeyboardShown && isFocused && width <= MAX_SCREEN_WIDTH) return null;
  return <Text style={[styles.title, { marginTop: height * 0.07 }]}>{text}</Text>;
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: {
      marginBottom: 16,
      fontFamily: FONTS.bold,
      fontSize: vs(30),
      lineHeight: vs(38),
      color: colors.title,
    },
  });
