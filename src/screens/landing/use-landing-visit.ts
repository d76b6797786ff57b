/*
 * Keeps both counts in a ref, so counting renders nothing, and returns a reader; read it before
 * focus is lost, as the cleanup then starts afresh.
 */
import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

interface Visit {
  secondsOnScreen: number;
  /** Counted from 1. */
  furthestPage: number;
}

/** The seconds on screen and the furthest page of the current visit. */
export function useLandingVisit(isFocused: boolean, page: number): () => Visit {
  const visit = useRef<Visit>({ secondsOnScreen: 0, furthestPage: 1 });

  useEffect(() => {
    if (!isFocused) return;
    const clock = setInterval(() => {
      if (AppState.currentState === 'active') visit.current.secondsOnScreen += 1;
    }, 1000);
    return () => {
      clearInterval(clock);
      visit.current = { secondsOnScreen: 0, furthestPage: 1 };
    };
  }, [isFocused]);

  useEffect(() => {
    // The page counts from 0, so page 2 is kept as 3, and swiping back doesn't lower it.
    visit.current.furthestPage = Math.max(visit.current.furthestPage, page + 1);
  }, [page]);

  return () => visit.current;
}
