import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, Platform, type KeyboardEvent } from 'react-native';

/** On iOS the keyboard also "hides" when it only changes its size or its kind. */
const isDismissal = ({ startCoordinates, endCoordinates }: KeyboardEvent) =>
  Platform.OS !== 'ios' || startCoordinates?.height === endCoordinates.height;

export function useKeyboardHeight(onDismiss?: () => void): number {
  const [height, setHeight] = useState(0);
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

  return height;
}

/** Of lists and forms: who scrolls has done with typing. */
export const KEYBOARD_DISMISS_MODE = 'on-drag';
