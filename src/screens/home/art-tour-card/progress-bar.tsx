import { type AccessibilityActionEvent, StyleSheet, View } from 'react-native';

import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { translate } from '@/strings/translate';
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

const STEPS: Partial<Record<string, 1 | -1>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  increment: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  decrement: -1,
};

/**
 * One segment for each work of the story; a press goes to that work. For keyboards and screen readers it is
 * one slider.
 */
export function ProgressBar({
  amount,
  currentIndex,
  cardWidth,
  activeItemProgress = 0.35,
  onPress,
}: ProgressBarProps) {
  const width = cardWidth - 2 * CONTENT_MARGIN - POPUP_BUTTON_SIZE - BAR_MARGIN_WIDTH;
  // With very many works, gaps of full width would leave no room for the segments.
  const gap = Math.min(BAR_SEPARATOR_WIDTH, width / amount / 2);

  const progressOf = (index: number) => {
    if (index === currentIndex) return activeItemProgress;
    return index < currentIndex ? 1 : 0;
  };

  const stepBy = (step: 1 | -1 | undefined) => {
    const next = currentIndex + (step ?? 0);
    if (step && next >= 0 && next < amount) onPress(next);
  };
  const pressKey = (event: React.KeyboardEvent) => {
    if (!STEPS[event.key]) return;
    // Keeps the surrounding carousel from scrolling.
    event.preventDefault();
    stepBy(STEPS[event.key]);
  };
  const slider = {
    accessible: true,
    // iOS knows no role "slider".
    accessibilityRole: 'adjustable',
    tabIndex: 0,
    'aria-label': translate('controls').position,
    'aria-valuemin': 1,
    'aria-valuemax': amount,
    'aria-valuenow': currentIndex + 1,
    'aria-valuetext': `${currentIndex + 1} / ${amount}`,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      stepBy(STEPS[nativeEvent.actionName]),
    // The types only cover native properties.
    onKeyDown: pressKey,
  } as const;

  return (
    <View {...(amount > 1 && slider)} style={[styles.bar, { width, gap }]}>
      {Array.from({ length: amount }, (_, index) => (
        <PressableOpacity key={index} role="none" onPress={() => onPress(index)} style={styles.segment}>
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
  // A larger touch area than the thin line in it.
  segment: { flex: 1, paddingVertical: vs(10) },
  track: {
    height: vs(4),
    borderRadius: vs(2),
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  fill: { height: '100%', backgroundColor: BASE_COLORS.whiteBackground },
});
