import { useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';

/** Turns on at once with `isOn`, but off only `delay` ms later; the layout change that follows is animated. */
export function useLingering(isOn: boolean, delay: number): boolean {
  const [lingers, setLingers] = useState(isOn);
  if (isOn && !lingers) setLingers(true);

  useEffect(() => {
    if (isOn || !lingers) return;
    const timer = setTimeout(() => {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      setLingers(false);
    }, delay);
    return () => clearTimeout(timer);
  }, [isOn, lingers, delay]);

  return isOn || lingers;
}
