import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { takeIntoVault } from '@/actions/orders/take-into-vault';
import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { Labels } from '@/components/controls/labels';
import { useArtworkLabels } from '@/hooks/use-artwork-labels';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import { ARTWORK_KEYS_TO_CONTENT } from '@/models/artwork-codes';
import { NavigationService } from '@/routes/navigation-service';
import { useParams } from '@/routes/use-params';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { formatArtwork, getEditionsText } from '@/view-models/artwork';

import { MoneyButton } from './money-button';
import { MoneyScreen } from './money-screen';

export function PaymentSuccess() {
  const [styles] = useStyles(createStyles);
  const { top } = useSafeAreaInsets();
  const { artworkPayload } = useParams('PaymentSuccess');
  const { artwork, actionType } = artworkPayload;
  const isRent = actionType === 'rent';
  const isMyAreaLoaded = useAppSelector(({ myArea }) => myArea.loaded);
  const texts = translate('screens.paymentSuccess');

  const isAdded = useRef(false);
  useEffect(() => {
    if (isAdded.current) return;
    isAdded.current = true;
    takeIntoVault(artworkPayload);
  }, [artworkPayload]);

  const goToVault = () => {
    const { TRANSFERRED_ARTWORKS, PURCHASED_ARTWORKS } = ARTWORK_KEYS_TO_CONTENT;
    NavigationService.navigate('MyVault', {
      selectFilterByKey: isRent ? TRANSFERRED_ARTWORKS : PURCHASED_ARTWORKS,
      ...(isMyAreaLoaded && { action: 'update' }),
    });
    NavigationService.pushForce('Artwork', {
      data: artwork,
      from: translate('userAboutPage').myVault,
      context: APP_CONTEXTS.MY_AREA.MY_AREA_VAULT,
    });
  };

  return (
    <MoneyScreen
      header={<View style={{ height: top }} />}
      footer={<MoneyButton title={texts.submitButtonText} onPress={goToVault} />}
    >
      <ScreenTitle style={styles.title}>{isRent ? texts.rentTitle : texts.purchaseTitle}</ScreenTitle>
      <Text style={styles.text}>{isRent ? texts.rentSubtitle : texts.purchaseSubtitle}</Text>
      <ArtworkCard artwork={artwork} />
    </MoneyScreen>
  );
}

function ArtworkCard({ artwork }: { artwork: Artwork }) {
  const [styles] = useStyles(createStyles);
  const view = formatArtwork(artwork);
  const labels = useArtworkLabels(artwork);
  return (
    <View>
      <View style={styles.frame}>
        <Picture source={view.image} contentFit="cover" style={styles.picture} />
        <Labels labels={labels} />
      </View>
      <Text style={styles.artist}>{view.artist.display_name}</Text>
      <Text style={styles.line}>{view.title}</Text>
      <Text style={styles.line}>{getEditionsText(artwork)}</Text>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: { fontFamily: FONTS.bold, fontSize: 26, color: colors.title },
    text: { fontFamily: FONTS.book, fontSize: 16, color: colors.text },
    frame: { width: '100%', aspectRatio: 16 / 9, marginBottom: 15 },
    picture: { position: 'absolute', inset: 0, borderRadius: 10 },
    artist: { fontFamily: FONTS.bold, fontSize: 16, color: colors.title },
    line: { fontFamily: FONTS.lightItalic, fontSize: 14, color: colors.text },
  });
