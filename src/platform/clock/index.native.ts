import { NativeModule, requireOptionalNativeModule } from 'expo';

/**
 * Android stops JavaScript timers in the background. This native timer sends one "beat" event a second to all
 * listeners.
 */
declare class BackgroundClock extends NativeModule<{ beat: () => void }> {}

const clock = requireOptionalNativeModule<BackgroundClock>('BackgroundClock');

export function everySecond(tick: () => void): () => void {
  if (clock) {
    const subscription = clock.addListener('beat', tick);
    return () => subscription.remove();
  }
  const timer = setInterval(tick, 1000);
  return () => clearInterval(timer);
}
