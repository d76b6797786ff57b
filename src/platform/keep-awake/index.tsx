import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';

/** While it is there, the screen doesn't go dark. A device that refuses does as it always does. */
export function KeepAwake() {
  const tag = useId();
  useEffect(() => {
    const activation = activateKeepAwakeAsync(tag);
    activation.catch(() => undefined);
    return () => void activation.then(() => deactivateKeepAwake(tag)).catch(() => undefined);
  }, [tag]);
  return null;
}
