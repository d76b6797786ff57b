import { type ReactNode, useState } from 'react';

interface OnceOpenedProps {
  isOpen: boolean;
  children: ReactNode;
}

/**
 * Mounts a card's menu on first opening, which keeps long lists fast, and leaves it mounted for its closing
 * animation.
 */
export function OnceOpened({ isOpen, children }: OnceOpenedProps) {
  const [wasOpened, setWasOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setWasOpened(true);
  return wasOpened ? children : null;
}
