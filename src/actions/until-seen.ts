import { AppState } from 'react-native';

/** Waits while nobody sees the app: what is read then is old by the time that somebody does. */
export function untilSeen(): Promise<void> {
  if (AppState.currentState !== 'background') return Promise.resolve();
  return new Promise((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      resolve();
    });
  });
}
