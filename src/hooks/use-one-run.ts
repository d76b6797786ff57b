import { useRef, useState } from 'react';

/** Runs one task at a time: a second press does nothing, also when it comes before the next render. */
export function useOneRun() {
  const isBusy = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  const run = async (task: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    await task();
    isBusy.current = false;
    setIsRunning(false);
  };
  return { isRunning, run };
}
