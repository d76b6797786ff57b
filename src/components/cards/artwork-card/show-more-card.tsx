import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { ARTWORK_CARD } from './card-size';

interface ShowMoreCardProps {
  text?: string;
  onPress?: () => void;
}

/** Last card of a carousel of works: opens the full list. */
export function ShowMoreCard({ text = translate('buttons').showMore, onPress }: ShowMoreCardProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity onPress={onPress} activeOpacity={0.8} style={styles.card}>
      <View style={styles.area}>
        <Text style={styles.text}>{text}</Text>
      </View>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: { width: ARTWORK_CARD.width },
    area: {
      ...ARTWORK_CARD,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.previewBackground,
    },
    text: { fontFamily: FONTS.bold, fontSize: 18, textAlign: 'center', color: colors.whiteText },
  });
