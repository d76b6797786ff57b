/*
 * Renders a centred heading with an optional line of text below it, kept apart by the gap that the
 * caller passes. Colours reach the styles through useStyles, and font sizes, line heights and
 * padding go through hs and vs.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

interface StepTitlesProps {
  title: string;
  /**
   * Undefined or empty text renders no element, and since a gap applies only between children, the
   * title then has no extra space below it.
   */
  subtitle?: string;
  /** Space between title and subtitle. */
  gap: number;
}

/** Title and subtitle of a step of the sign-up or the questionnaire. */
export function StepTitles({ title, subtitle, gap }: StepTitlesProps) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={[styles.titles, { gap }]}>
      <Text role="heading" numberOfLines={2} adjustsFontSizeToFit style={styles.title}>
        {title}
      </Text>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    </View>
  );
}

/**
 * The second argument picks the subtitle's colour: colors.text in the dark theme,
 * colors.brightGrey otherwise.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    titles: { paddingVertical: vs(30), paddingHorizontal: hs(20) },
    title: {
      textAlign: 'center',
      fontFamily: FONTS.bold,
      fontSize: vs(32),
      lineHeight: vs(40),
      letterSpacing: -0.1,
      color: colors.title,
    },
    subtitle: {
      textAlign: 'center',
      fontFamily: FONTS.book,
      fontSize: vs(18),
      lineHeight: vs(25),
      letterSpacing: -0.1,
      color: isDarkTheme ? colors.text : colors.brightGrey,
    },
  });
