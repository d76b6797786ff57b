import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { sayOrderEnded } from '@/actions/orders/order-ends';
import { showOrderToast } from '@/alerts/toast-presets';
import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { Header } from '@/components/headers/header/header';
import { ServicePage } from '@/components/pages/service-page/service-page';
import { getURL } from '@/environment/environment';
import type { ArtworkPayload } from '@/models/artwork-payload';
import { useKeyboardHeight } from '@/platform/keyboard';
import { closePage, replacePage } from '@/routes/close-routes';
import { holdPage } from '@/routes/held-pages';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { outcomeOf, paymentAddress } from './payment-address';
import { useClearOrderToasts } from './use-clear-order-toasts';

export function Payment() {
  const { artworkPayload, type } = useParams('Payment');
  const url = getURL() + paymentAddress(artworkPayload, type);
  // Another order may replace this one: it needs a payment page of its own.
  return <PaymentPage key={url} url={url} artworkPayload={artworkPayload} />;
}

interface PaymentPageProps {
  url: string;
  artworkPayload: ArtworkPayload;
}

/** The service's web page takes the payment; the URL that it ends on tells the result. */
function PaymentPage({ url, artworkPayload }: PaymentPageProps) {
  const [styles] = useStyles(createStyles);
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { key } = useRoute();
  const keyboardHeight = useKeyboardHeight();
  const { bottom } = useSafeAreaInsets();
  const { loading, pleaseWait } = translate('screens.payment');

  // On unmount, however the page is left: the order may have been paid by then.
  useEffect(() => sayOrderEnded, []);
  // From the start: the web page doesn't tell when the payment begins.
  useEffect(holdPage, []);
  useClearOrderToasts();

  const hasEnded = useRef(false);
  const followPage = (address: string) => {
    const outcome = outcomeOf(address);
    if (!outcome || hasEnded.current) return;
    hasEnded.current = true;
    if (outcome === 'back') return closePage(key);
    const isInFront = navigation.isFocused();
    replacePage(key, outcome, { artworkPayload });
    if (isInFront || outcome === 'PaymentPending') return;
    // People on a page above this one would only see the result when they come back.
    showOrderToast(artworkPayload, outcome === 'PaymentSuccess' ? 'paid' : 'refused');
  };

  return (
    <View style={[styles.screen, { paddingBottom: keyboardHeight || bottom }]}>
      <Header back={translate('buttons').back} onBackPress={() => navigation.goBack()} />
      <ServicePage
        url={url}
        title={translate('controls').webPage}
        // A bank's check in a window of its own would leave the app on Android, without the session.
        opensWindows={false}
        isCovered={!isFocused}
        onServicePage={followPage}
        // It would begin anew, and what has just been paid could be paid again.
        onRestart={() => closePage(key)}
        loadingCover={
          <View style={styles.loading}>
            <Text style={styles.loadingText}>{loading}</Text>
            <Text style={styles.loadingText}>{pleaseWait}</Text>
          </View>
        }
      />
    </View>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    loading: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: 12,
      paddingBottom: 160,
      backgroundColor: isDarkTheme ? colors.opacityBackground : colors.loaderBackground,
    },
    loadingText: { fontFamily: FONTS.medium, fontSize: 24, color: colors.accentColor },
  });
