import { useState } from 'react';

import { isFocusVisible } from '@/platform/focus';

/** Whether the keyboard focus is inside the element with these handlers: it must not move by itself then. */
export function useKeyboardStay() {
  const [isStaying, setIsStaying] = useState(false);
  return {
    isStaying,
    handlers: {
      onFocus: () => setIsStaying(isFocusVisible()),
      onBlur: () => setIsStaying(false),
    },
  };
}
