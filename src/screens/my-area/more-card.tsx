/*
 * Draws a pressable tile, as large as the strip's cards, whose label invites the person to see
 * more. It holds no state: the caller supplies the press handler and chooses between a slightly
 * rounded square and a circle.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { CARD_SIZE } from './card-strip';

/** The last card of a full strip of thumbnails or avatars. */
export function MoreSectionCard({ isRound = false, onPress }: { isRound?: boolean; onPress: () => void }) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity activeOpacity={0.8} onPress={onPress} style={[styles.card, isRound && styles.round]}>
      <Text numberOfLines={2} adjustsFontSizeToFit style={styles.text}>
        {translate('buttons').showMore}
      </Text>
    </PressableOpacity>
  );
}

/**
 * `round` stands after `card` in the style array, so half the card size replaces the radius of 5
 * and makes a circle. The label has at most two lines and shrinks to fit what the horizontal
 * padding leaves.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      justifyContent: 'center',
      width: CARD_SIZE,
      height: CARD_SIZE,
      paddingHorizontal: hs(10),
      borderRadius: 5,
      backgroundColor: colors.previewBackground,
    },
    round: { borderRadius: CARD_SIZE / 2 },
    // The tile is dark in both themes.
    text: { fontFamily: FONTS.bold, fontSize: vs(12), textAlign: 'center', color: colors.whiteText },
  });
