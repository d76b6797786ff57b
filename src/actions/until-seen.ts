import { AppState } from 'react-native';

let seen: Promise<void> | undefined;

/** Waits while nobody sees the app: what is read then is old by the time that somebody does. */
export function untilSeen(): Promise<void> {
  if (AppState.currentState !== 'background') return Promise.resolve();
  return (seen ??= new Promise((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      seen = undefined;
      resolve();
    });
  }));
}
