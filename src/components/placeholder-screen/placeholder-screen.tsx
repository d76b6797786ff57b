import { useNavigation, useRoute } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { logout } from '@/actions/sign-out';
import { MenuEnvSelect } from '@/components/menu-env-select/menu-env-select';
import { SubmitButton } from '@/components/submit-button/submit-button';
import { ScreenTitle } from '@/components/text/screen-title';
import { Text } from '@/components/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { reset, store } from '@/store/store';
import { translate } from '@/strings/translate';
import { useAppearance, useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

/** Until the menu stands, the way out of a session. */
function LogOutButton({ style }: { style: StyleProp<ViewStyle> }) {
  const { accentColor, changeAccentColor } = useAppearance();
  const logOut = () => {
    void logout(accentColor, changeAccentColor);
    // Not later: the next person may have signed in by then.
    store.dispatch(reset());
  };
  return <SubmitButton title={translate('menu').logOut} onPress={logOut} style={style} />;
}

/** Stands at a route whose screen isn't built yet. */
export function PlaceholderScreen() {
  const { name } = useRoute();
  const navigation = useNavigation();
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.screen}>
      <ScreenTitle style={styles.name}>{name}</ScreenTitle>
      <Text style={styles.text}>{translate('alerts').notSupportedYet}</Text>
      {name === 'Menu' && <LogOutButton style={styles.button} />}
      {navigation.canGoBack() && (
        <SubmitButton
          title={translate('buttons').back}
          onPress={NavigationService.back}
          style={styles.button}
        />
      )}
      {name === 'Menu' && <MenuEnvSelect />}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: vs(16),
      padding: 28,
      backgroundColor: colors.background,
    },
    name: { fontFamily: 'CentraNo2-Bold', fontSize: vs(24), color: colors.inverse },
    text: { fontFamily: 'CentraNo2-Book', fontSize: vs(16), textAlign: 'center', color: colors.text },
    button: { width: '100%', maxWidth: 440 },
  });
