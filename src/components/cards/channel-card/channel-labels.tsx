import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { BASE_COLORS } from '@/theme/colors';
import { hs, isIOS, vs } from '@/theme/metrics';
import type { LabelChip } from '@/view-models/label-chip';

/** Labels on top of a channel's covers. All have the same style, so only their texts are used. */
export function ChannelLabels({ data = [] }: { data?: LabelChip[] }) {
  if (!data.length) return null;
  return (
    <View style={styles.column}>
      {data.map(({ text }) => (
        <View key={`label-${text}`} style={[styles.chip, !isIOS && styles.plain]}>
          {isIOS && <BlurView tint="systemMaterialDark" intensity={100} style={StyleSheet.absoluteFill} />}
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    ...StyleSheet.absoluteFill,
    top: vs(10),
    left: hs(10),
    // What doesn't fit below goes on beside.
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    alignItems: 'flex-start',
    columnGap: hs(5),
    pointerEvents: 'none',
  },
  chip: {
    marginTop: vs(5),
    paddingHorizontal: hs(10),
    paddingVertical: vs(6),
    borderRadius: 3,
    overflow: 'hidden',
  },
  plain: { backgroundColor: BASE_COLORS.shadowColor },
  text: { fontFamily: FONTS.medium, fontSize: vs(14), color: BASE_COLORS.whiteText },
});
