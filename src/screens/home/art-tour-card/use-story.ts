import { useEffect, useEffectEvent, useState } from 'react';

/** How long a work shows after its timer has started, in milliseconds. */
const STAY = 10_000;

/**
 * The position in a story that advances by itself and loops. It advances only while `mayMove`; if the next
 * work was due meanwhile, it follows as soon as `mayMove` is true again.
 */
export function useStory(length: number, mayMove: boolean) {
  const [position, setPosition] = useState(0);
  /** When the next work is due; undefined until the current one has started its timer. */
  const [due, setDue] = useState<number>();
  // A refresh may bring fewer works.
  const current = Math.max(0, Math.min(position, length - 1));

  const goTo = (next: number) => {
    if (!length) return;
    setDue(undefined);
    setPosition((next + length) % length);
  };
  const startTime = () => {
    const end = Date.now() + STAY;
    setDue((running) => running ?? end);
  };

  const moveOn = useEffectEvent(() => goTo(current + 1));
  useEffect(() => {
    if (due === undefined || !mayMove) return;
    const timer = setTimeout(moveOn, due - Date.now());
    return () => clearTimeout(timer);
  }, [due, mayMove]);

  return { position: current, isTimeRunning: due !== undefined, startTime, goTo };
}
