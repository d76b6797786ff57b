import { useEffect, useState } from 'react';

/** Turns on at once with `isOn`, but off only `delay` ms later. */
export function useLingering(isOn: boolean, delay: number): boolean {
  const [lingers, setLingers] = useState(isOn);
  if (isOn && !lingers) setLingers(true);

  useEffect(() => {
    if (isOn || !lingers) return;
    const timer = setTimeout(() => setLingers(false), delay);
    return () => clearTimeout(timer);
  }, [isOn, lingers, delay]);

  return isOn || lingers;
}
