import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface StepProps {
  number: number;
  /** In bold: on a line of its own, or in the middle of the sentence. */
  bold?: string;
  start?: string;
  text: string;
  isOneLine?: boolean;
}

export function Step({ number, bold, start, text, isOneLine = false }: StepProps) {
  const [styles] = useStyles(createStyles);
  const boldText = bold && <Text style={styles.bold}>{bold}</Text>;
  return (
    <View style={styles.step}>
      <View style={styles.badge}>
        <Text style={styles.number}>{number}</Text>
      </View>
      <View style={styles.words}>
        {!isOneLine && boldText}
        <Text style={styles.text}>
          {start}
          {isOneLine && boldText}
          {text}
        </Text>
      </View>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    step: { flexDirection: 'row', alignItems: 'center', gap: 14 },
    badge: {
      width: 30,
      height: 30,
      borderRadius: 15,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.accentColor,
    },
    number: { fontFamily: FONTS.bold, fontSize: 15, color: colors.whiteText },
    words: { flex: 1 },
    bold: { fontFamily: FONTS.bold, fontSize: 16, color: colors.title },
    text: { fontFamily: FONTS.book, fontSize: 15, color: colors.text },
  });
