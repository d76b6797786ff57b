import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useEasedLayout } from '@/hooks/use-eased-layout';
import { useKeyboardHeight } from '@/platform/keyboard';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

/** The title of an account form. Hidden on phones while the keyboard is open, to leave room for the fields. */
export function AuthTitle({ text }: { text: string }) {
  const [styles] = useStyles(createStyles);
  const { width, height } = useDebouncedWindowDimensions();
  const isKeyboardShown = useKeyboardHeight() > 0;
  // A keyboard opened by a screen on top doesn't count.
  const isFocused = useIsFocused();
  const givesWay = isFocused && width <= MAX_SCREEN_WIDTH;
  // Not on the way back: the fields would slide over the title, which is there at once.
  useEasedLayout(isKeyboardShown, givesWay && isKeyboardShown);
  if (isKeyboardShown && givesWay) return null;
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
