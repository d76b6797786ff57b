import { createContext, useContext } from 'react';

import type { HitCounters } from '@/routes/route-params';

export type CounterKey = keyof HitCounters;

/** Shared by the screen and its tabs. */
interface Results {
  searchQuery: string;
  /** Sets the number on a tab. */
  setCounter: (key: CounterKey, counter: string) => void;
}

const Context = createContext<Results | null>(null);

export const ResultsProvider = Context.Provider;

export function useResults(): Results {
  const results = useContext(Context);
  if (!results) throw new Error('useResults needs the results screen above it');
  return results;
}
