/** The screens for failed and pending payments. */
import { StyleSheet, View } from 'react-native';

import { openChat } from '@/alerts/open-chat';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { TextLink } from '@/components/basics/text/text-link';
import { ActionButton } from '@/components/controls/action-button';
import { openSupportMessenger } from '@/platform/support-chat';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { MoneyScreen } from './money-screen';
import { useClearOrderToasts } from './use-clear-order-toasts';

export const PaymentFailure = () => (
  <PaymentNotDone
    texts={translate('screens.paymentFailure')}
    onKeepDiscovering={NavigationService.back}
    onGoToVault={() => NavigationService.navigate('MyAreaTabs')}
  />
);

function goHome() {
  // Twice: the first call opens the tab, which may show another page, the second the tab's first page.
  NavigationService.navigate('Home');
  NavigationService.navigate('Home');
}

export const PaymentPending = () => (
  <PaymentNotDone
    texts={translate('screens.paymentPending')}
    onKeepDiscovering={goHome}
    onGoToVault={() => NavigationService.navigate('MyVault')}
  />
);

interface PaymentNotDoneProps {
  texts: {
    title: string;
    message: string;
    touchableText: string;
    keepDiscovering: string;
    goToVault: string;
  };
  onKeepDiscovering: () => void;
  onGoToVault: () => void;
}

function PaymentNotDone({ texts, onKeepDiscovering, onGoToVault }: PaymentNotDoneProps) {
  const [styles] = useStyles(createStyles);
  useClearOrderToasts();
  return (
    <MoneyScreen header={null} isCentred>
      <View style={styles.message}>
        <ScreenTitle style={styles.title}>{texts.title}</ScreenTitle>
        <Text style={styles.text}>
          {texts.message}
          <TextLink onPress={() => openChat(openSupportMessenger)} style={styles.link}>
            {texts.touchableText}
          </TextLink>
        </Text>
      </View>
      <ActionButton
        text={texts.keepDiscovering}
        onPress={onKeepDiscovering}
        containerStyles={styles.button}
      />
      <PressableOpacity onPress={onGoToVault} style={styles.vault}>
        <Text style={styles.vaultText}>{texts.goToVault}</Text>
      </PressableOpacity>
    </MoneyScreen>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    message: { gap: 20, maxWidth: 360, marginBottom: 36 },
    title: { fontFamily: FONTS.medium, fontSize: 24, textAlign: 'center', color: colors.accentColor },
    text: { fontFamily: FONTS.light, fontSize: 20, textAlign: 'center', color: colors.text },
    link: { color: colors.accentColor },
    button: {
      position: 'relative',
      width: 'auto',
      height: 52,
      paddingVertical: 0,
      alignSelf: 'stretch',
      marginHorizontal: 34,
    },
    vault: { height: 52, alignItems: 'center', justifyContent: 'center' },
    vaultText: {
      fontFamily: FONTS.bold,
      fontSize: 16,
      textTransform: 'uppercase',
      color: colors.title,
    },
  });
