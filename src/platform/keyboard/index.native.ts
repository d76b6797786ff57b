import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { Keyboard, Platform, type KeyboardEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** iOS also sends the hide event when the keyboard only changes its size or type. */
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

  // Android measures from the top of the navigation bar, but our windows extend below it. Dimensions are no help:
  // some versions leave the bar out of them too.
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

/** Scrolling a list or form closes the keyboard. */
export const KEYBOARD_DISMISS_MODE = 'on-drag';
