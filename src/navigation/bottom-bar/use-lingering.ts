import { useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';

/** On as soon as `isOn` is, off only `delay` ms after it; what that changes on the screen moves softly. */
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
