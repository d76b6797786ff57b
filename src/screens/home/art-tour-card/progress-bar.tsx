import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { BASE_COLORS } from '@/theme/colors';
import { vs } from '@/theme/metrics';

import { BAR_MARGIN_WIDTH, BAR_SEPARATOR_WIDTH, CONTENT_MARGIN, POPUP_BUTTON_SIZE } from './look';

interface ProgressBarProps {
  amount: number;
  currentIndex: number;
  cardWidth: number;
  /** How full the current segment is, from 0 to 1. */
  activeItemProgress?: number;
  onPress: (index: number) => void;
}

/** One segment for each work of the story; a press goes to the work. */
export function ProgressBar({
  amount,
  currentIndex,
  cardWidth,
  activeItemProgress = 0.35,
  onPress,
}: ProgressBarProps) {
  const width = cardWidth - 2 * CONTENT_MARGIN - POPUP_BUTTON_SIZE - BAR_MARGIN_WIDTH;
  // The gaps of a very long story would leave nothing to its segments.
  const gap = Math.min(BAR_SEPARATOR_WIDTH, width / amount / 2);

  const progressOf = (index: number) => {
    if (index === currentIndex) return activeItemProgress;
    return index < currentIndex ? 1 : 0;
  };

  return (
    <View style={[styles.bar, { width, gap }]}>
      {Array.from({ length: amount }, (_, index) => (
        <PressableOpacity
          key={index}
          aria-label={`${index + 1} / ${amount}`}
          aria-selected={index === currentIndex}
          onPress={() => onPress(index)}
          style={styles.segment}
        >
          <View style={styles.track}>
            <View style={[styles.fill, { width: `${progressOf(index) * 100}%` }]} />
          </View>
        </PressableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  // Far easier to hit than the thin line in it.
  segment: { flex: 1, paddingVertical: vs(10) },
  track: {
    height: vs(4),
    borderRadius: vs(2),
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  fill: { height: '100%', backgroundColor: BASE_COLORS.whiteBackground },
});
