import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { FOR_YOU_PADDING_WIDTH, MAX_CARD_WIDTH, MAX_SCREEN_WIDTH } from '@/theme/metrics';

const GAP = 20;

/** Of a card that fills the screen of a phone. */
export function useLargeCardWidth() {
  const { width } = useDebouncedWindowDimensions();
  return width > MAX_SCREEN_WIDTH ? MAX_CARD_WIDTH : width - FOR_YOU_PADDING_WIDTH - GAP;
}

/** Of cards in a row: one and the edge of the next on phones, four and a half on wide windows. */
export function useTallCardWidth() {
  const { width } = useDebouncedWindowDimensions();
  return (width - 2 * FOR_YOU_PADDING_WIDTH - GAP) / (width > MAX_SCREEN_WIDTH ? 4.5 : 1.3);
}
