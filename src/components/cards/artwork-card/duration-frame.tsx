import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { BASE_COLORS } from '@/theme/colors';

interface DurationFrameProps {
  /** Such as "03:20". Undefined for pictures: renders nothing. */
  duration?: string;
  style?: StyleProp<ViewStyle>;
}

/** How long a film runs, over its picture. */
export function DurationFrame({ duration, style }: DurationFrameProps) {
  if (!duration) return null;
  return (
    <View style={style}>
      <Text style={styles.text}>{duration}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  text: {
    fontFamily: FONTS.medium,
    fontSize: 13,
    textTransform: 'uppercase',
    color: BASE_COLORS.whiteText,
    textShadowColor: 'rgba(0, 0, 0, 0.3)',
    textShadowRadius: 2,
    textShadowOffset: { width: 1, height: 2 },
  },
});
