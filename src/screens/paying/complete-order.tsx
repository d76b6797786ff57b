import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { payWithCredits } from '@/actions/pay-with-credits';
import { showAlert, showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { RegModal } from '@/components/forms/form/reg-modal';
import { Picture } from '@/components/basics/picture';
import { Text } from '@/components/basics/text/text';
import { useUserBalance } from '@/hooks/use-user-balance';
import type { ArtworkPayload } from '@/models/artwork-payload';
import { isRouteOpen } from '@/routes/close-routes';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { amountDue, shortfall } from '@/view-models/amount-due';
import { formatArtwork, getEditionsText } from '@/view-models/artwork';

import { CreditBalance, CurrentCreditBalance } from './balance';
import { GeneralHeader } from './general-header';
import { MoneyButton } from './money-button';
import { MoneyScreen } from './money-screen';

/** Pays for a work with credits. */
export function CompleteOrder() {
  const [styles] = useStyles(createStyles);
  const { artworkPayload } = useRoute().params as { artworkPayload: ArtworkPayload };
  const { headerTitle, title } = translate('screens.completeOrder');
  return (
    <MoneyScreen header={<GeneralHeader title={headerTitle} closeButton />}>
      <CreditBalance />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <CurrentCreditBalance />
      <PurchaseArtworkCard artworkPayload={artworkPayload} />
    </MoneyScreen>
  );
}

function PurchaseArtworkCard({ artworkPayload }: { artworkPayload: ArtworkPayload }) {
  const [styles] = useStyles(createStyles);
  const navigation = useNavigation();
  const { key } = useRoute();
  const balance = useUserBalance();
  const [isAsking, setIsAsking] = useState(false);
  const [isPaying, setIsPaying] = useState(false);
  const { artwork } = artworkPayload;
  const view = formatArtwork(artwork);
  const card = translate('components').purchaseArtworkCard;
  const { modalTitle, modalText } = translate('screens.completeOrder');

  const pay = async () => {
    setIsAsking(false);
    // A second press, before the dialog has gone.
    if (isPaying) return;
    const suggestedAmount = shortfall(artworkPayload, balance);
    if (suggestedAmount) return NavigationService.navigate('NoCredits', { artworkPayload, suggestedAmount });
    setIsPaying(true);
    const outcome = await payWithCredits(artworkPayload);
    setIsPaying(false);
    if (outcome === 'paid') {
      // In its place, so that the way back doesn't lead to a paid order.
      if (isRouteOpen(key)) navigation.dispatch(StackActions.replace('PaymentSuccess', { artworkPayload }));
      else NavigationService.pushForce('PaymentSuccess', { artworkPayload });
    }
    if (outcome === 'refused') void showSomeErrorHappenedAlert();
    if (outcome === 'unknown') {
      showAlert(translate('alerts').pleaseNote, translate('credits').unconfirmedPayment, [
        { text: translate('buttons').ok },
      ]);
    }
  };

  return (
    <View style={styles.card}>
      <Picture source={view.image} contentFit="cover" style={styles.picture} />
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.artist}>
          {view.artist.display_name}
        </Text>
        <Text style={styles.artist}>${amountDue(artworkPayload)}</Text>
      </View>
      <Text style={styles.text}>{view.title}</Text>
      <Text style={styles.text}>{getEditionsText(artwork)}</Text>
      <MoneyButton title={card.submitButtonText} loading={isPaying} onPress={() => setIsAsking(true)} />
      <Text style={styles.note}>{card.title}</Text>
      <RegModal
        isOpen={isAsking}
        title={modalTitle}
        cancelText={translate('modal').cancel}
        applyText={translate('modal').yes}
        onClose={() => setIsAsking(false)}
        onApply={() => void pay()}
        transparent
      >
        <Text style={styles.question}>{fillIn(modalText, { artworkName: view.title })}</Text>
      </RegModal>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: { fontFamily: 'CentraNo2-Bold', fontSize: 20, color: colors.title },
    card: { gap: 12 },
    picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 10 },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
    artist: { flexShrink: 1, fontFamily: 'CentraNo2-Bold', fontSize: 16, color: colors.title },
    text: { fontFamily: 'CentraNo2-Book', fontSize: 15, color: colors.text },
    note: { fontFamily: 'CentraNo2-Book', fontSize: 13, textAlign: 'center', color: colors.text },
    question: {
      padding: 24,
      fontFamily: 'CentraNo2-Book',
      fontSize: 16,
      textAlign: 'center',
      color: colors.text,
    },
  });
