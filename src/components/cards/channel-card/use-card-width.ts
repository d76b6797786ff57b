import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { getParamsForColumns, MAX_ARTCAST_CARD_WIDTH } from '@/theme/metrics';

import { type CardSize, FIXED_WIDTHS } from './card-sizes';

export function useCardWidth(size: CardSize): number {
  const window = useDebouncedWindowDimensions();
  return size === 'large'
    ? getParamsForColumns(window.width, MAX_ARTCAST_CARD_WIDTH).columnWidth
    : FIXED_WIDTHS[size];
}
