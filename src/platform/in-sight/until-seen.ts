import { AppState } from 'react-native';

let seen: Promise<void> | undefined;

/** Waits while the app is in the background: for what would be outdated when it returns, or can't be done there. */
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
