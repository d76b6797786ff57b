import { type RefObject, useEffect, useEffectEvent, useState } from 'react';

const START_DELAY = 1000;
const RETURN_DELAY = 1000;

/** How far the carousel moves aside, as a share of `step`. */
const NUDGE = 0.1;

interface Scrollable {
  scrollToOffset: (to: { offset: number; animated?: boolean }) => void;
}

interface SwipeHintOptions {
  /** An empty carousel stays still. */
  hasItems: boolean;
  /** Home is loading its structure: the carousel hints again when that starts and when it ends. */
  isRefreshing: boolean;
  /** From one card's start to the next one's. */
  step: number;
  /** How long the carousel stays aside, in milliseconds. */
  returnDelay?: number;
}

/**
 * Moves a carousel aside and back, to show that there is more where the first card fills the screen. Returns
 * whether to show `HorizontalCarouselHint` over that card.
 */
export function useSwipeHint(
  list: RefObject<Scrollable | null>,
  { hasItems, isRefreshing, step, returnDelay = RETURN_DELAY }: SwipeHintOptions,
): boolean {
  const [showHint, setShowHint] = useState(false);

  useEffect(() => {
    if (!hasItems) return;
    const start = setTimeout(() => {
      setShowHint(true);
      // Not cleared on cleanup: a carousel that was moved aside has to move back.
      setTimeout(() => {
        list.current?.scrollToOffset({ offset: 0, animated: true });
        setShowHint(false);
      }, returnDelay);
    }, START_DELAY);
    return () => clearTimeout(start);
  }, [list, hasItems, isRefreshing, step, returnDelay]);

  // In an effect: browsers block the move until the carousel has rendered with the hint, without scroll snapping.
  const giveWay = useEffectEvent(() =>
    list.current?.scrollToOffset({ offset: step * NUDGE, animated: true }),
  );
  useEffect(() => {
    if (showHint) giveWay();
  }, [showHint]);

  return showHint;
}
