import { useEffect, useRef } from 'react';

import { renewLastTap } from '@/components/basics/pressable-opacity/stray-tap';

/**
 * For lists of `count` rows, which leave only after an answer: whoever taps once more, because nothing has happened yet,
 * doesn't mean the row that has come under the finger.
 */
export function useLeavingRows(count: number) {
  const last = useRef(count);
  useEffect(() => {
    // People remove one entry at a time: a list that gets shorter by more was read again.
    if (count === last.current - 1) renewLastTap();
    last.current = count;
  }, [count]);
}
