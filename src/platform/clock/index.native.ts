import { NativeModule, requireOptionalNativeModule } from 'expo';

/** Android stops the timers of JavaScript in the background. This one has a beat for all who listen. */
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
