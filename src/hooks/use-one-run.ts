import { useRef, useState } from 'react';

/**
 * For buttons that save or send: runs one task at a time and returns its result. A second press returns undefined, even
 * before the next render. A task that throws ends like any other.
 */
export function useOneRun() {
  const isBusy = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  const run = async <Result>(task: () => Promise<Result>): Promise<Result | undefined> => {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setIsRunning(true);
    const begin = async () => task();
    return begin().finally(() => {
      isBusy.current = false;
      setIsRunning(false);
    });
  };
  return { isRunning, run };
}
