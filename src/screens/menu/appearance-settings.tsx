/*
 * Lets the user pick a light or a dark theme or follow the device. The choices are built from
 * useAppearance on each render, and a tap hands the mode to changeTheme. The screen keeps no state
 * of its own, so the mark moves only when the appearance itself changes.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { Header } from '@/components/headers/header/header';
import { translate } from '@/strings/translate';
import { THEME_MODES, useAppearance, useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

export function AppearanceSettings() {
  const navigation = useNavigation();
  const [styles, accentColor] = useStyles(createStyles);
  const { changeTheme, isDarkTheme, isLightTheme, isDefaultTheme } = useAppearance();
  const texts = translate('appearance');
  // Light and dark count as chosen only without isDefaultTheme. If isDarkTheme and isDefaultTheme
  // are both true, the last row alone is marked; without the condition two radio buttons of one
  // group would be checked. The first two choices have no note, so it is undefined for them and
  // its line is left out.
  const choices = [
    { mode: THEME_MODES.LIGHT, text: texts.light, isChosen: isLightTheme && !isDefaultTheme },
    { mode: THEME_MODES.DARK, text: texts.dark, isChosen: isDarkTheme && !isDefaultTheme },
    {
      mode: THEME_MODES.DEFAULT,
      text: texts.useDeviceSettings,
      note: texts.defaultDescription,
      isChosen: isDefaultTheme,
    },
  ];

  // The chosen row is disabled, so a tap on it doesn't set the same mode again. Its accent color
  // comes after the text style in the array and so overrides the color there.
  return (
    <View style={styles.screen}>
      <Header title={texts.title} back={translate('buttons').back} onBackPress={() => navigation.goBack()} />
      <View role="radiogroup" aria-label={texts.theme} style={styles.content}>
        <Text role="heading" style={styles.heading}>
          {texts.theme}
        </Text>
        {choices.map(({ mode, text, note, isChosen }) => (
          <PressableOpacity
            key={mode}
            role="radio"
            aria-checked={isChosen}
            aria-label={text}
            disabled={isChosen}
            onPress={() => changeTheme(mode)}
            style={styles.row}
          >
            <View style={styles.texts}>
              <Text style={[styles.text, isChosen && { color: accentColor }]}>{text}</Text>
              {note && <Text style={styles.note}>{note}</Text>}
            </View>
            {isChosen && <Icon name="check" size={22} color={accentColor} />}
          </PressableOpacity>
        ))}
      </View>
    </View>
  );
}

/**
 * In a row, texts takes all the free width, which puts the check mark at the far end.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    content: { width: '100%', maxWidth: MAX_SCREEN_WIDTH, alignSelf: 'center', padding: 20 },
    heading: { fontFamily: FONTS.bold, fontSize: 30, letterSpacing: -0.2, color: colors.title },
    row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10, paddingLeft: 20 },
    texts: { flex: 1 },
    text: { fontFamily: FONTS.medium, fontSize: 20, lineHeight: 27, color: colors.text },
    note: { fontFamily: FONTS.book, fontSize: 14, lineHeight: 19, color: colors.subtitle },
  });
