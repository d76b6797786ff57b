/*
 * Renders a bar with one button that leads to the sign-up route, as long as the store holds no
 * user id. The id is read through a selector, so the bar goes away by itself when the id is set
 * and returns when it is cleared.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Replaces the tab bar on pages that visitors can open too; hidden once they have signed in. */
export function UnauthBottomTab() {
  const [styles] = useStyles(createStyles);
  // The inset is added to a fixed 10, which keeps the button clear of the system's area at the
  // bottom: an inset of 34 gives a padding of 44, and none gives 10.
  const { bottom } = useSafeAreaInsets();
  const isSignedIn = useAppSelector(({ userData }) => Boolean(userData.id));
  // Stays below the hooks: React needs the same hooks in the same order on each render, whether
  // the bar shows or not.
  if (isSignedIn) return null;

  return (
    <View style={[styles.bar, { paddingBottom: bottom + 10 }]}>
      <PressableOpacity onPress={() => NavigationService.navigate('SignUp')} style={styles.button}>
        <Text style={styles.text}>{translate('screens.login').joinOrLogin}</Text>
      </PressableOpacity>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    bar: {
      width: '100%',
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.separator,
      backgroundColor: colors.background,
    },
    button: { alignItems: 'center', justifyContent: 'center', height: 50 },
    text: { textAlign: 'center', fontFamily: FONTS.bold, fontSize: 18, color: colors.accentColor },
  });
