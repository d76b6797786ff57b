import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { loadCreditPacks } from '@/actions/orders/credit-packs';
import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import type { CreditPack } from '@/models/credits';
import { NavigationService } from '@/routes/navigation-service';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { CreditBalance, CurrentCreditBalance } from './balance';
import { GeneralHeader } from './general-header';
import { MoneyScreen } from './money-screen';

export function GetCredits() {
  const [styles] = useStyles(createStyles);
  const { artworkPayload } = useParams('GetCredits');
  const [packs, setPacks] = useState<CreditPack[] | 'loading' | undefined>('loading');
  const { headerTitle, title, aboutText } = translate('screens.getCredits');

  const load = useCallback(() => void loadCreditPacks().then(setPacks), []);
  useEffect(load, [load]);

  return (
    <MoneyScreen
      header={<GeneralHeader title={headerTitle} backTitle={translate('buttons').back} />}
      footer={<Text style={styles.note}>{aboutText}</Text>}
    >
      <CreditBalance />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <CurrentCreditBalance artworkPayload={artworkPayload} />
      {packs === 'loading' && <Loader />}
      {!packs && (
        <ScreenLoadFailure
          isPartOfScreen
          onRetry={() => {
            setPacks('loading');
            load();
          }}
        />
      )}
      {Array.isArray(packs) && (
        <View style={styles.packs}>
          {packs.map((product) => (
            <PressableOpacity
              key={product.provider_product_id}
              onPress={() => NavigationService.navigate('ReviewOrder', { artworkPayload, product })}
              style={styles.pack}
            >
              <Text style={styles.amount}>${product.parameters_json.value}</Text>
            </PressableOpacity>
          ))}
        </View>
      )}
    </MoneyScreen>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: { fontFamily: FONTS.bold, fontSize: 24, color: colors.title },
    packs: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '5%', rowGap: 16 },
    pack: {
      width: '29.9%',
      height: 52,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10,
      borderWidth: 1,
      borderColor: colors.accentColor,
    },
    amount: { fontFamily: FONTS.medium, fontSize: 18, color: colors.accentColor },
    note: { fontFamily: FONTS.book, fontSize: 14, textAlign: 'center', color: colors.text },
  });
