import { type DependencyList, useEffect, useRef } from 'react';

/** Runs the action when the dependencies change, but not on mount. */
export function useDidUpdate(action: () => unknown, dependencies: DependencyList) {
  const hasAppeared = useRef(false);

  useEffect(() => {
    if (hasAppeared.current) action();
    hasAppeared.current = true;
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says what counts as a change
  }, dependencies);
}
