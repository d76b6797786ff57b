/*
 * Runs the password through a list of checks on each render and shows one row per rule, green once
 * the rule is met. It only informs: nothing is reported to the owner, so a form that must refuse a
 * weak password has to check it itself.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { isContainLowerCaseChar, isContainMinimumСharacters, isContainNumber } from '@/models/validators';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/**
 * Pairs a key of the `screens.signup` texts with its check. The key must match the texts' spelling
 * exactly and be unique, as it is the React key too. Rows follow this order.
 */
const RULES = [
  ['digitalCheker', isContainNumber],
  ['lowercaseLetterChecker', isContainLowerCaseChar],
  ['minimumCharactersChecker', isContainMinimumСharacters],
] as const;

/** Lists the rules for a new password and marks those that it meets. */
export function PasswordChecker({ value }: { value: string }) {
  const [styles, , colors] = useStyles(createStyles);
  const texts = translate('screens.signup');
  return (
    <View style={styles.box}>
      <Text style={styles.heading}>{texts.passwordCheckerHelper}</Text>
      {RULES.map(([key, isMet]) => {
        // Turns whatever the check returns into the strict true or false that `aria-checked`
        // expects.
        const met = Boolean(isMet(value));
        // A checkbox in role only, without a press handler. `aria-checked` tells screen readers
        // what the colour shows to others.
        return (
          <View
            key={key}
            role="checkbox"
            aria-checked={met}
            aria-readonly
            aria-label={texts[key]}
            style={styles.row}
          >
            <Icon name="check-1" size={16} color={met ? colors.lightGreenText : colors.easyGrey} />
            <Text style={[styles.rule, met && styles.met]}>{texts[key]}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * `met` is applied after `rule`, so its green replaces the grey.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    box: { gap: 8, marginTop: 24 },
    heading: { fontFamily: FONTS.medium, fontSize: 14, color: colors.text },
    row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    rule: {
      fontFamily: FONTS.book,
      fontSize: 14,
      // Light grey has too little contrast on white.
      color: isDarkTheme ? colors.lightGreyText : colors.mediumGrey,
    },
    met: { color: colors.lightGreenText },
  });
