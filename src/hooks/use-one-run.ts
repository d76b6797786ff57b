import { useRef, useState } from 'react';

/** Runs one task at a time and returns its result. A second press returns undefined, even before the next render. */
export function useOneRun() {
  const isBusy = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  const run = async <Result>(task: () => Promise<Result>): Promise<Result | undefined> => {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setIsRunning(true);
    return task().finally(() => {
      isBusy.current = false;
      setIsRunning(false);
    });
  };
  return { isRunning, run };
}
