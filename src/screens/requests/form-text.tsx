import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface FormTextProps {
  children: string;
  required?: boolean;
}

/** Says what to fill in below. */
export function FormText({ children, required = false }: FormTextProps) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <Text style={styles.text}>
      {children}
      {/* A non-breaking space keeps the star beside the last word. */}
      {required && <Text style={{ color: accentColor }}>{'\u00A0*'}</Text>}
    </Text>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    text: { fontFamily: FONTS.medium, fontSize: 16, lineHeight: 22, color: colors.title },
  });
