import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { Dimensions, Keyboard, Platform, type ScrollView, TextInput, type KeyboardEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** iOS also sends the hide event when the keyboard only changes its size or type. */
const isDismissal = ({ startCoordinates, endCoordinates }: KeyboardEvent) =>
  Platform.OS !== 'ios' || startCoordinates?.height === endCoordinates.height;

/** An iPad with keys attached shows only the keyboard's top bar, but iOS reports its full height. */
function getShownHeight({ height, screenY }: KeyboardEvent['endCoordinates']) {
  if (Platform.OS !== 'ios') return height;
  return Math.max(0, Math.min(height, Dimensions.get('window').height - screenY));
}

export function useKeyboardHeight(onDismiss?: () => void): number {
  const [height, setHeight] = useState(0);
  const { bottom: navigationBar } = useSafeAreaInsets();
  const dismiss = useEffectEvent(() => onDismiss?.());

  useEffect(() => {
    // On Android a window's opening closes the keyboard of the field before.
    let wasShown = false;
    const handleShow = (event: KeyboardEvent) => {
      wasShown = true;
      Keyboard.scheduleLayoutAnimation(event);
      setHeight(getShownHeight(event.endCoordinates));
    };
    const handleHide = (event: KeyboardEvent) => {
      setHeight(0);
      if (wasShown && isDismissal(event)) dismiss();
    };
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', handleShow),
      Keyboard.addListener('keyboardDidHide', handleHide),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  // Android measures from the top of the navigation bar, but our windows extend below it.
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

/** Room around a focused field: for its label, and below it for its error and the start of what comes next. */
const ROOM_ABOVE = 24;
const ROOM_BELOW = 70;
/** As long as the layout follows the keyboard on iPhones. Until then lists stop at their old end. */
const SETTLING_MS = 400;

type Field = ReturnType<typeof TextInput.State.currentlyFocusedInput>;

function findList(field: Field) {
  for (let element = field.parentElement; element; element = element.parentElement) {
    // React has a window's fields inside the form that opened it.
    if (element.tagName === 'RN:ModalHostView') return undefined;
    if ('scrollTo' in element) return element as typeof element & Pick<ScrollView, 'scrollTo'>;
  }
}

/** Returns whether there was anything to scroll. */
function scrollToField(heightBelow: number): boolean {
  // On Android a field keeps the focus when its keyboard is closed.
  const field: Field | null = Keyboard.isVisible() ? TextInput.State.currentlyFocusedInput() : null;
  const list = field && findList(field);
  if (!list) return false;
  const [{ top, bottom }, frame] = [field.getBoundingClientRect(), list.getBoundingClientRect()];
  const hidden = bottom + ROOM_BELOW + heightBelow - frame.bottom;
  const farthest = top - ROOM_ABOVE - frame.top;
  // Forms end with the button that goes on.
  const toEnd = list.scrollHeight - list.clientHeight - list.scrollTop;
  const distance = toEnd <= farthest ? toEnd : Math.min(hidden, farthest);
  if (distance <= 0) return false;
  list.scrollTo({ y: list.scrollTop + distance });
  return true;
}

/**
 * Scrolls the focused field into view, with what has opened below it. For `onLayout` of the list around it, which the
 * keyboard makes shorter: phones bring the field no farther than to the edge.
 */
export function showFocusedField(heightBelow = 0) {
  if (scrollToField(heightBelow)) setTimeout(scrollToField, SETTLING_MS, heightBelow);
}
