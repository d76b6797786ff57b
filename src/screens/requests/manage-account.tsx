/*
 * Shows two rows that lead to the forms for freezing and for deleting the account. It holds no
 * state and sends nothing itself; the requests are made on those pages.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { MenuButton } from '@/components/controls/menu-button';
import { Header } from '@/components/headers/header/header';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

export function ManageAccount() {
  const [styles] = useStyles(createStyles);
  // Used for going back from this screen, while the rows open their pages through
  // NavigationService.
  const navigation = useNavigation();
  const { back, freezeMyAccount, deleteMyAccount } = translate('buttons');
  return (
    <View style={styles.screen}>
      <Header title={translate('menu').manageMyAccount} back={back} onBackPress={() => navigation.goBack()} />
      <View style={styles.rows}>
        <MenuButton
          text={freezeMyAccount}
          textStyles={styles.text}
          onPress={() => NavigationService.navigate('FreezeAccount')}
        />
        <MenuButton
          text={deleteMyAccount}
          textStyles={styles.text}
          onPress={() => NavigationService.navigate('DeleteAccount')}
        />
      </View>
    </View>
  );
}

/**
 * The rows fill a narrow screen and stay centred at MAX_SCREEN_WIDTH on a wide one. Capitalising
 * is done by style, so the shared button texts remain as they are.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    rows: { width: '100%', maxWidth: MAX_SCREEN_WIDTH, alignSelf: 'center', padding: 20 },
    text: { textTransform: 'capitalize' },
  });
