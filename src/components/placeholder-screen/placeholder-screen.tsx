/*
 * Shows the current route's name with a notice that it isn't supported yet, and a back button if
 * there is somewhere to go back to. Since the name comes from the route, one component can serve
 * several routes.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SubmitButton } from '@/components/submit-button/submit-button';
import { ScreenTitle } from '@/components/text/screen-title';
import { Text } from '@/components/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

/** Stands at a route whose screen isn't built yet. */
export function PlaceholderScreen() {
  // Works only inside a navigator's screen, where the hook finds its route. The name is the one
  // registered in the navigator, not a translated title.
  const { name } = useRoute();
  // Asked only whether going back is possible. On the first screen it isn't, and the button is
  // left out.
  const navigation = useNavigation();
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.screen}>
      <ScreenTitle style={styles.name}>{name}</ScreenTitle>
      <Text style={styles.text}>{translate('alerts').notSupportedYet}</Text>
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

/**
 * The button fills the width up to its maximum: a screen 360 wide leaves 360 - 2 × 28 = 304, while
 * on one 800 wide it stops at 440.
 */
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
