import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Queued on iOS, where the feedback for the pressed control would interrupt it. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Phones ignore the roles "alert" and "status", and iOS also `aria-live`. */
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
