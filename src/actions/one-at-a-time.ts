/**
 * Gives a function that changes a record unless a change of the same one is still under way: of two quick presses
 * the second does nothing.
 */
export function oneAtATime() {
  const inChange = new Set<number | string>();
  return async (id: number | string, change: () => Promise<void>) => {
    if (inChange.has(id)) return;
    inChange.add(id);
    try {
      await change();
    } finally {
      inChange.delete(id);
    }
  };
}
