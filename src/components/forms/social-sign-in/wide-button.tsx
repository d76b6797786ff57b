import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { BUTTON_HEIGHT } from '@/components/controls/submit-button';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';

interface WideButtonProps {
  title: string;
  /** Rendered at the left end. */
  mark: ReactNode;
  onPress: () => void;
}

/** Button for one way to sign in or up. White in both themes, as the providers require. */
export function WideButton({ title, mark, onPress }: WideButtonProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity aria-label={title} onPress={onPress} style={styles.button}>
      <View style={styles.mark}>{mark}</View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.balance} />
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      height: BUTTON_HEIGHT,
      paddingHorizontal: 18,
      borderRadius: 5,
      borderWidth: isDarkTheme ? 0 : 1,
      borderColor: colors.strokeColor,
      backgroundColor: BASE_COLORS.whiteBackground,
    },
    mark: { flexGrow: 1, flexBasis: 32, alignItems: 'flex-start' },
    // Centres the title, unless the screen is too narrow for that: then this gives way before the title is cut.
    balance: { flexGrow: 1, flexShrink: 1e5, flexBasis: 32 },
    title: { flexShrink: 1, fontFamily: FONTS.bold, fontSize: 16, color: BASE_COLORS.black },
  });
