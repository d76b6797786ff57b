import { perSession } from '@/store/session';

/**
 * Returns a function that runs a change of a record, unless one of the same record is still running: the second of
 * two quick presses does nothing.
 */
export function oneAtATime() {
  const ofSession = perSession(() => new Set<number | string>());
  return async (id: number | string, change: () => Promise<void>) => {
    const inChange = ofSession();
    if (inChange.has(id)) return;
    inChange.add(id);
    try {
      await change();
    } finally {
      inChange.delete(id);
    }
  };
}
