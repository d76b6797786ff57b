import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { Keyboard, Platform, type KeyboardEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** On iOS the keyboard also "hides" when it only changes its size or its kind. */
const isDismissal = ({ startCoordinates, endCoordinates }: KeyboardEvent) =>
  Platform.OS !== 'ios' || startCoordinates?.height === endCoordinates.height;

export function useKeyboardHeight(onDismiss?: () => void): number {
  const [height, setHeight] = useState(0);
  const { bottom: navigationBar } = useSafeAreaInsets();
  const handleHide = useEffectEvent((event: KeyboardEvent) => {
    setHeight(0);
    if (isDismissal(event)) onDismiss?.();
  });

  useEffect(() => {
    const handleShow = (event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      setHeight(event.endCoordinates.height);
    };
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', handleShow),
      Keyboard.addListener('keyboardDidHide', handleHide),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  // Android counts from the navigation bar, which our windows reach under. Dimensions leave it out on some versions, too.
  return height && Platform.OS === 'android' ? height + navigationBar : height;
}

function followKeyboard(listener: () => void) {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', listener),
    Keyboard.addListener('keyboardDidHide', listener),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

export const useIsTyping = () => useSyncExternalStore(followKeyboard, () => Keyboard.isVisible());

/** Of lists and forms: who scrolls has done with typing. */
export const KEYBOARD_DISMISS_MODE = 'on-drag';
