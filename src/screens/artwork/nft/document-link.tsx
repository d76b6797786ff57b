/*
 * Draws a pressable row of an icon and a bold label, both in the theme's accent colour, and leaves
 * what a press does to the caller's `onPress`.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

interface DocumentLinkProps {
  icon: IconName;
  text: string;
  /**
   * Blocks presses and dims the row to 60% opacity. The row stays in place, so people see that the
   * link exists but can't be opened for this token.
   */
  isDisabled?: boolean;
  onPress: () => void;
}

/** A link to a page or a document about a token. */
export function DocumentLink({ icon, text, isDisabled = false, onPress }: DocumentLinkProps) {
  // The icon takes its colour as a prop, so the accent colour is needed here as well as inside the
  // styles.
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <PressableOpacity
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.link, isDisabled && styles.disabled]}
    >
      <Icon name={icon} size={24} color={accentColor} />
      <Text style={styles.text}>{text}</Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 10 },
    disabled: { opacity: 0.6 },
    text: { fontFamily: FONTS.bold, fontSize: 15, color: colors.accentColor },
  });
