import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { GeneralHeader } from './general-header';
import { MoneyButton } from './money-button';
import { MoneyScreen } from './money-screen';

/** Summary of one pack, before the store's own payment sheet. */
export function ReviewOrder() {
  const [styles] = useStyles(createStyles);
  const { product, artworkPayload } = useParams('ReviewOrder');
  const { currency, localizedPrice } = product.providerData;
  const texts = translate('screens.reviewOrder');
  return (
    <MoneyScreen
      header={<GeneralHeader title={texts.headerTitle} backTitle={translate('buttons').back} />}
      footer={
        <>
          <Text style={styles.note}>{texts.taxNotice}</Text>
          <MoneyButton
            title={texts.submitButtonText}
            // Pushed, as an earlier purchase may still be open below.
            onPress={() => NavigationService.push('PurchaseStatus', { artworkPayload, product })}
          />
        </>
      }
    >
      <Text role="heading" style={styles.title}>
        {texts.title}
      </Text>
      <Line label={texts.priceText} value={`$${product.price}`} />
      <View style={styles.separator} />
      <Line label={texts.totalText} value={`$${product.price}`} />
      <Line label={`${texts.localText} ${currency}`} value={localizedPrice} isSmall />
    </MoneyScreen>
  );
}

function Line({ label, value, isSmall }: { label: string; value: string; isSmall?: boolean }) {
  const [styles] = useStyles(createStyles);
  const textStyle = [styles.text, isSmall && styles.small];
  return (
    <View style={styles.line}>
      <Text style={textStyle}>{label}</Text>
      <Text style={textStyle}>{value}</Text>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: { fontFamily: FONTS.bold, fontSize: 24, color: colors.title },
    line: { flexDirection: 'row', justifyContent: 'space-between' },
    text: { fontFamily: FONTS.medium, fontSize: 18, color: colors.title },
    small: { fontFamily: FONTS.book, fontSize: 14, color: colors.text },
    separator: { height: 1, backgroundColor: colors.tabBarTopBorder },
    note: { fontFamily: FONTS.book, fontSize: 14, textAlign: 'center', color: colors.text },
  });
