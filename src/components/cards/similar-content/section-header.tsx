/*
 * Renders the title and subtitle above a row, pressable only if the caller passes `onPress`. Both
 * variants share the same texts and header style, so they look alike at rest.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface SectionHeaderProps {
  title?: string;
  subtitle?: string;
  onPress?: () => void;
}

/** Heading of a row of similar content. */
export function SectionHeader({ title, subtitle, onPress }: SectionHeaderProps) {
  const [styles] = useStyles(createStyles);
  // Built once for both returns below. The ternaries turn an empty string into null; with `&&` the
  // string itself would end up in the View, and React Native allows text only inside Text.
  const texts = (
    <>
      {title ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    </>
  );
  // Without an action, a plain View avoids press feedback on a heading that does nothing.
  if (!onPress) return <View style={styles.header}>{texts}</View>;
  // No role: screen readers use the card at the end of the row, which does the same.
  return (
    <PressableOpacity role="none" onPress={onPress} style={styles.header}>
      {texts}
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: { marginBottom: 14, paddingHorizontal: 20 },
    title: { fontFamily: FONTS.bold, fontSize: 18, lineHeight: 24, color: colors.title },
    subtitle: { fontFamily: FONTS.book, fontSize: 14, lineHeight: 20, color: colors.subtitle },
  });
