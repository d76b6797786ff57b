import { useSyncExternalStore } from 'react';

export type ControlsTheme = 'light' | 'dark';

let current: ControlsTheme = 'dark';
const listeners = new Set<() => void>();

export function keepControlsTheme(theme: ControlsTheme) {
  current = theme;
  listeners.forEach((listener) => listener());
}

function follow(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For web pages inside the app, which can't see its theme. */
export const useControlsTheme = () => useSyncExternalStore(follow, () => current);
