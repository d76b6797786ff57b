/*
 * Shows an underlined question that opens and closes a box of help text below it. Whether the box
 * is open is local state, so it starts closed on each mount. A link inside the box calls
 * `showAppSettings`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAppSettings } from '@/actions/show-app-settings';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { TextLink } from '@/components/basics/text/text-link';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Explains why a receiver may be missing from the system's list. */
export function PlayOnHelpButton() {
  const [styles] = useStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  // These names are keys of the translated texts, so a changed spelling here has to be changed
  // there too.
  const { dontSeeDevice, allowAccessLocalNetfork } = translate('playOn');

  // The link is nested in the text so that it flows with the sentence. The space before it sits in
  // a template string because JSX drops white space at the end of a line.
  return (
    <View style={styles.help}>
      <PressableOpacity aria-expanded={isOpen} hitSlop={8} onPress={() => setIsOpen(!isOpen)}>
        <Text style={[styles.text, styles.underlined]}>{dontSeeDevice}</Text>
      </PressableOpacity>
      {isOpen && (
        <Text style={[styles.text, styles.box]}>
          {`${allowAccessLocalNetfork} `}
          <TextLink onPress={() => void showAppSettings()} style={[styles.link, styles.underlined]}>
            {translate('buttons').settings}
          </TextLink>
          .
        </Text>
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    help: { alignItems: 'flex-start', marginTop: 8 },
    text: { fontFamily: FONTS.book, fontSize: 15, lineHeight: 21, color: colors.text },
    underlined: { textDecorationLine: 'underline' },
    box: {
      marginTop: 10,
      padding: 14,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.easyGrey,
    },
    link: { color: colors.accentColor },
  });
