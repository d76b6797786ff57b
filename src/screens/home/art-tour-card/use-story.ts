import { useEffect, useEffectEvent, useState } from 'react';

/** How long a work stays, once it has begun to. */
const STAY = 10_000;

/**
 * Where a story stands that leafs through its works by itself, in a circle. Its time runs only while it may
 * move: one that was due meanwhile moves on when it may again.
 */
export function useStory(length: number, mayMove: boolean) {
  const [position, setPosition] = useState(0);
  /** When the next work comes; nothing until the current one has begun its time. */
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
