import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { refreshUserBalance } from '@/actions/orders/user-balance';
import { getCreditsHistory } from '@/api/credits';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { Text } from '@/components/basics/text/text';
import { useUserBalance } from '@/hooks/use-user-balance';
import { getFormattedDate, getFormattedTime } from '@/messaging/analytics/dates';
import type { CreditMovement } from '@/models/credits';
import { parseToUTCDate } from '@/models/display-contact';
import { isStoreAvailable } from '@/platform/store-purchases';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_CARD_WIDTH } from '@/theme/metrics';

import { GeneralHeader } from './general-header';
import { MoneyButton } from './money-button';

export function Credits() {
  const [styles] = useStyles(createStyles);
  const [movements, setMovements] = useState<CreditMovement[]>([]);
  const [isLoaded, setIsLoaded] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const load = useCallback(async () => {
    const [history] = await Promise.all([getCreditsHistory(), refreshUserBalance()]);
    // The service sends the oldest first.
    if (history) setMovements([...history].reverse());
    setIsLoaded(true);
  }, []);
  // On every focus, to include a purchase that began here.
  useFocusEffect(useCallback(() => void load(), [load]));

  const refresh = async () => {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  };

  return (
    <View style={styles.screen}>
      <GeneralHeader title={translate('screens.credits').headerTitle} backTitle={translate('buttons').back} />
      <FlatList
        data={movements}
        keyExtractor={(_movement, index) => `${index}`}
        renderItem={({ item }) => <MovementRow movement={item} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={<BalanceHeader hasHistory={movements.length > 0} />}
        ListEmptyComponent={isLoaded ? null : <Loader />}
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={() => void refresh()} />}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

function BalanceHeader({ hasHistory }: { hasHistory: boolean }) {
  const [styles, , colors] = useStyles(createStyles);
  const balance = useUserBalance();
  const texts = translate('screens.credits');
  return (
    <View style={styles.header}>
      <View style={styles.card}>
        <Text style={styles.balance}>${balance}</Text>
        <Text style={styles.text}>{texts.cardBalanceText}</Text>
        <MoneyButton
          title={texts.cardButtonText}
          isActive={isStoreAvailable()}
          onPress={() => NavigationService.navigate('GetCredits')}
          style={styles.button}
        />
      </View>
      <Text style={styles.hint}>{texts.hintText}</Text>
      {hasHistory && (
        <View style={styles.sectionTitle}>
          <Icon name="app-credit" size={26} color={colors.title} />
          <Text role="heading" style={styles.sectionText}>
            {texts.listHeaderTile}
          </Text>
        </View>
      )}
    </View>
  );
}

/** The service sends times in UTC, but names the time zone only in the standard format. */
const readMoment = (text: string) => (/^[\d-]+ [\d:]+$/.test(text) ? parseToUTCDate(text)! : new Date(text));

function MovementRow({ movement: { created, price } }: { movement: CreditMovement }) {
  const [styles] = useStyles(createStyles);
  const date = readMoment(created);
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{getFormattedDate(date)}</Text>
      <Text style={styles.text}>{getFormattedTime(date)}</Text>
      <Text style={styles.price}>${price}</Text>
    </View>
  );
}

function Separator() {
  const [styles] = useStyles(createStyles);
  return <View style={styles.separator} />;
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    list: {
      width: '100%',
      maxWidth: MAX_CARD_WIDTH,
      alignSelf: 'center',
      paddingHorizontal: 20,
      paddingBottom: 40,
    },
    header: { gap: 20, paddingVertical: 20 },
    card: {
      alignItems: 'center',
      gap: 6,
      padding: 24,
      borderRadius: 14,
      borderWidth: 1,
      borderColor: colors.tabBarTopBorder,
    },
    balance: { fontFamily: FONTS.bold, fontSize: 40, color: colors.title },
    button: { alignSelf: 'stretch', marginTop: 16 },
    text: { fontFamily: FONTS.book, fontSize: 16, color: colors.text },
    hint: { fontFamily: FONTS.book, fontSize: 15, textAlign: 'center', color: colors.text },
    sectionTitle: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    sectionText: { fontFamily: FONTS.medium, fontSize: 18, color: colors.title },
    row: { flexDirection: 'row', gap: 16, paddingVertical: 14 },
    price: {
      flex: 1,
      fontFamily: FONTS.medium,
      fontSize: 16,
      textAlign: 'right',
      color: colors.title,
    },
    separator: { height: 1, backgroundColor: colors.tabBarTopBorder },
  });
