/**
 * Changed forms, running uploads and payments. They would close on the way Home, so what a link or a notice opens
 * meanwhile goes above them.
 */
const holds = new Set<symbol>();

/** Call while the page must stay open. Returns the release. */
export function holdPage(): () => void {
  const hold = Symbol('page');
  holds.add(hold);
  return () => void holds.delete(hold);
}

export const isAnyPageHeld = () => holds.size > 0;
