import { hs, MAX_SCREEN_WIDTH } from '@/theme/metrics';

/** Space after each card. */
export const SEPARATOR_WIDTH = hs(12);
/** Side padding of rows and titles. */
export const PADDING_HORIZONTAL_WIDTH = hs(20);

/** Cuts off the last visible card, to show that the row scrolls. */
export function getCardWidth(windowWidth: number): number {
  const room = windowWidth - PADDING_HORIZONTAL_WIDTH;
  return windowWidth > MAX_SCREEN_WIDTH
    ? (room - 4 * SEPARATOR_WIDTH) / 3.6
    : (room - 2 * SEPARATOR_WIDTH) / 2.1;
}
