import { useState } from 'react';

import { isFocusVisible } from '@/platform/focus';

/** Whether the keyboard's focus is in what gets these handlers: it must not turn or go by itself then. */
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
