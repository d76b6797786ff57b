import { type ReactNode, useState } from 'react';

interface OnceOpenedProps {
  isOpen: boolean;
  children: ReactNode;
}

/** Spares long lists a closed menu on every card: it is there from its first opening on, so it closes softly. */
export function OnceOpened({ isOpen, children }: OnceOpenedProps) {
  const [wasOpened, setWasOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setWasOpened(true);
  return wasOpened ? children : null;
}
