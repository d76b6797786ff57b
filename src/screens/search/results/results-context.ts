import { createContext, useContext } from 'react';

import type { HitCounters } from '../dialog/quick-results';

export type CounterKey = keyof HitCounters;

/** What the screen and its tabs tell each other. */
interface Results {
  searchQuery: string;
  /** Says on a tab how much it holds. */
  setCounter: (key: CounterKey, counter: string) => void;
}

const Context = createContext<Results | null>(null);

export const ResultsProvider = Context.Provider;

export function useResults(): Results {
  const results = useContext(Context);
  if (!results) throw new Error('useResults needs the results screen above it');
  return results;
}
