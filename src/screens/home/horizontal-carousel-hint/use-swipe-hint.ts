import { type RefObject, useEffect, useEffectEvent, useState } from 'react';

const START_DELAY = 1000;
const RETURN_DELAY = 1000;

/** How much of a card and its gap the carousel gives way. */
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
 * Shows that a carousel goes on where its first card fills the screen: it gives way a little and comes back. Tells
 * when `HorizontalCarouselHint`, which belongs over that card, has to appear.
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
      // Not cancelled by a new start: a carousel that has given way has to come back.
      setTimeout(() => {
        list.current?.scrollToOffset({ offset: 0, animated: true });
        setShowHint(false);
      }, returnDelay);
    }, START_DELAY);
    return () => clearTimeout(start);
  }, [list, hasItems, isRefreshing, step, returnDelay]);

  // Not before the carousel knows of the hint: while browsers hold its cards in place, it can't give way.
  const giveWay = useEffectEvent(() =>
    list.current?.scrollToOffset({ offset: step * NUDGE, animated: true }),
  );
  useEffect(() => {
    if (showHint) giveWay();
  }, [showHint]);

  return showHint;
}
