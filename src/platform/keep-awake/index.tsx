import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';

/**
 * Android releases nothing once its screen is closed, while this code can run on. A next screen would then count as
 * held, and turn off.
 */
const unreleased = new Set<string>();

async function release(tag: string) {
  try {
    await deactivateKeepAwake(tag);
    unreleased.delete(tag);
  } catch {
    unreleased.add(tag);
  }
}

async function hold(tag: string) {
  await Promise.all([...unreleased].map(release));
  await activateKeepAwakeAsync(tag);
}

/** Keeps the screen on while mounted. Errors are ignored: the screen then turns off as usual. */
export function KeepAwake() {
  const tag = useId();
  useEffect(() => {
    const activation = hold(tag);
    activation.catch(() => undefined);
    return () => void activation.then(() => release(tag)).catch(() => undefined);
  }, [tag]);
  return null;
}
