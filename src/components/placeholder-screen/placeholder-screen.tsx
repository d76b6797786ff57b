import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SubmitButton } from '@/components/submit-button/submit-button';
import { Text } from '@/components/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

import { signInDemoMember } from './sign-in-demo-member';

/** Stands at a route whose screen isn't built yet. */
export function PlaceholderScreen() {
  const { name } = useRoute();
  const navigation = useNavigation();
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.screen}>
      <Text role="heading" style={styles.name}>
        {name}
      </Text>
      {name === 'Landing' && (
        <SubmitButton
          title="Login"
          onPress={() => NavigationService.navigate('Login')}
          style={styles.button}
        />
      )}
      {name === 'Login' && (
        <SubmitButton title="Sign in as demo" onPress={signInDemoMember} style={styles.button} />
      )}
      {navigation.canGoBack() && (
        <SubmitButton
          title={translate('buttons').back}
          onPress={NavigationService.back}
          style={styles.button}
        />
      )}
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
    button: { width: '100%', maxWidth: 440 },
  });
