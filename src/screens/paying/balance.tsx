/** The person's credits, as shown on the screens that spend or buy them. */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { Text } from '@/components/basics/text/text';
import { useUserBalance } from '@/hooks/use-user-balance';
import type { ArtworkPayload } from '@/models/artwork-payload';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { shortfall } from '@/view-models/amount-due';
import { getProfileImage } from '@/view-models/profile-image';

export function CreditBalance({ style }: { style?: StyleProp<ViewStyle> }) {
  const [styles] = useStyles(createStyles);
  const { profile_path, id, display_name, credits_balance = 0 } = useAppSelector(({ userData }) => userData);
  return (
    <View style={[styles.card, style]}>
      <Picture source={getProfileImage(profile_path, id)} style={styles.picture} />
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.name}>
          {display_name}
        </Text>
        <Text numberOfLines={1} style={styles.text}>
          {fillIn(translate('components').creditBalance.text, { amount: `$${credits_balance}` })}
        </Text>
      </View>
    </View>
  );
}

interface CurrentCreditBalanceProps {
  /** The order that the credits are meant for: shows how many are missing. */
  artworkPayload?: ArtworkPayload;
}

export function CurrentCreditBalance({ artworkPayload }: CurrentCreditBalanceProps) {
  const [styles, , colors, isDarkTheme] = useStyles(createStyles);
  const balance = useUserBalance();
  const { yourCurrentBalance, missingCredits1, missingCredits2 } = translate('credits');
  const missing = artworkPayload ? shortfall(artworkPayload, balance) : 0;
  return (
    <View style={styles.lines}>
      <View style={styles.line}>
        <Icon name="app-credit" size={26} color={isDarkTheme ? colors.title : colors.charcoalGray} />
        <Text style={styles.name}>
          {yourCurrentBalance}: ${balance}
        </Text>
      </View>
      {missing > 0 && (
        <Text style={styles.text}>
          {missingCredits1} ${missing} {missingCredits2}
        </Text>
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 14,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: colors.tabBarTopBorder,
    },
    picture: { width: 44, height: 44, borderRadius: 22 },
    words: { flex: 1 },
    name: { fontFamily: FONTS.medium, fontSize: 16, color: colors.title },
    text: { fontFamily: FONTS.book, fontSize: 15, color: colors.text },
    lines: { gap: 6 },
    line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  });
