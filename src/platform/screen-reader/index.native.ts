import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Queued on iOS: what a press changes would cut it short there. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Phones pass over the roles "alert" and "status", and iOS over `aria-live` as well. */
export const announceShown = announce;

export function useScreenReader() {
  const isRunning = useRef(false);
  useEffect(() => {
    const follow = (isOn: boolean) => {
      isRunning.current = isOn;
    };
    void AccessibilityInfo.isScreenReaderEnabled().then(follow);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', follow);
    return () => subscription.remove();
  }, []);
  return isRunning;
}
