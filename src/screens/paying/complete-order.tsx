import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { findRunningPayment, payOrder } from '@/actions/orders/pay-order';
import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { Text } from '@/components/basics/text/text';
import { RegModal } from '@/components/forms/form/reg-modal';
import type { ArtworkPayload } from '@/models/artwork-payload';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { amountDue } from '@/view-models/amount-due';
import { formatArtwork, getEditionsText } from '@/view-models/artwork';

import { CreditBalance, CurrentCreditBalance } from './balance';
import { GeneralHeader } from './general-header';
import { MoneyButton } from './money-button';
import { MoneyScreen } from './money-screen';

/** Pays for a work with credits. */
export function CompleteOrder() {
  const [styles] = useStyles(createStyles);
  const { artworkPayload } = useParams('CompleteOrder');
  const { headerTitle, title } = translate('screens.completeOrder');
  return (
    <MoneyScreen header={<GeneralHeader title={headerTitle} closeButton />}>
      <CreditBalance />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <CurrentCreditBalance />
      <PurchaseArtworkCard
        // Resets the state if another order replaces this one.
        key={`${artworkPayload.actionType} ${artworkPayload.artwork.id}`}
        artworkPayload={artworkPayload}
      />
    </MoneyScreen>
  );
}

function PurchaseArtworkCard({ artworkPayload }: { artworkPayload: ArtworkPayload }) {
  const [styles] = useStyles(createStyles);
  const [isAsking, setIsAsking] = useState(false);
  // If the order is closed and reopened during the payment, it still shows that it is being paid.
  const [isPaying, setIsPaying] = useState(() => Boolean(findRunningPayment(artworkPayload)));
  const { artwork } = artworkPayload;
  const view = formatArtwork(artwork);
  const card = translate('components').purchaseArtworkCard;
  const { modalTitle, modalText } = translate('screens.completeOrder');

  const waitForEnd = useEffectEvent(() => findRunningPayment(artworkPayload)?.then(() => setIsPaying(false)));
  useEffect(() => void waitForEnd(), [isPaying]);

  const pay = () => {
    setIsAsking(false);
    setIsPaying(true);
    void payOrder(artworkPayload);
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
        onApply={pay}
        transparent
      >
        <Text style={styles.question}>{fillIn(modalText, { artworkName: view.title })}</Text>
      </RegModal>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: { fontFamily: FONTS.bold, fontSize: 20, color: colors.title },
    card: { gap: 12 },
    picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 10 },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
    artist: { flexShrink: 1, fontFamily: FONTS.bold, fontSize: 16, color: colors.title },
    text: { fontFamily: FONTS.book, fontSize: 15, color: colors.text },
    note: { fontFamily: FONTS.book, fontSize: 13, textAlign: 'center', color: colors.text },
    question: {
      padding: 24,
      fontFamily: FONTS.book,
      fontSize: 16,
      textAlign: 'center',
      color: colors.text,
    },
  });
