/*
 * Draws a row that asks for confirmation before signing the person out. Pressing it only opens a
 * system alert; the logout action runs from the alert's destructive button. That action receives
 * the current accent colour and the function that changes it, both read from the appearance hook
 * during render.
 */
import { StyleSheet } from 'react-native';

import { logout } from '@/actions/account/sign-out';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { useAppearance, useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

export function LogOutButton() {
  const [styles, , colors] = useStyles(createStyles);
  const { accentColor, changeAccentColor } = useAppearance();
  const { logOut } = translate('menu');

  // Cancel has no handler, so choosing it runs nothing here. The row's label doubles as the
  // alert's title and as the text of its confirming button.
  const ask = () =>
    systemAlert(logOut, translate('alerts').logOutSubtitle, [
      { text: translate('buttons').cancel, style: 'cancel' },
      { text: logOut, style: 'destructive', onPress: () => void logout(accentColor, changeAccentColor) },
    ]);

  return (
    <PressableOpacity onPress={ask} style={styles.row}>
      <Icon name="log-out" size={26} color={colors.dark} />
      <Text style={styles.text}>{logOut}</Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 20,
      height: 46,
      marginTop: 30,
      marginBottom: 10,
    },
    text: { fontFamily: FONTS.medium, fontSize: 18, color: colors.dark },
  });
