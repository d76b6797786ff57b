import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';

/** Keeps the screen on while mounted. Errors are ignored: the screen then turns off as usual. */
export function KeepAwake() {
  const tag = useId();
  useEffect(() => {
    const activation = activateKeepAwakeAsync(tag);
    activation.catch(() => undefined);
    return () => void activation.then(() => deactivateKeepAwake(tag)).catch(() => undefined);
  }, [tag]);
  return null;
}
