import { useLayoutEffect, useRef } from 'react';

import { easeLayout } from '@/platform/eased-layout';

/**
 * On iPhones, eases what moves with a new `value`. Not for a screen behind another: it would ease that one's changes.
 */
export function useEasedLayout(value: unknown, isInFront = true) {
  const lastValue = useRef(value);
  useLayoutEffect(() => {
    const isNew = lastValue.current !== value;
    lastValue.current = value;
    // Phones draw after the layout effects, so this is still in time, and replaces what keyboard listeners have set.
    if (isNew && isInFront) easeLayout();
  }, [value, isInFront]);
}
