/** Gives fields the focus and opens the keyboard, and tells what it covers. */
import { DeviceEventEmitter, TextInput } from 'react-native';
import { act } from 'react-test-renderer';

import type { NativeElement } from './elements';
import { textOf } from './faults';
import type { Box } from './layout/lay-out';
import type { Phone } from './phone';
import { findLastPath, flatten, isList, type Path, scroll, scrolledBy, topOf } from './scrolling';

/** As much of a field or button must be in sight. */
const LINE = 36;

/** What the app reads of an element to scroll to a field. */
function asNode(path: Path): object | undefined {
  const box = path.at(-1);
  return (
    box && {
      // Covered screens ask whether the field is one of theirs.
      isConnected: false,
      tagName: box.element.type === 'Modal' ? 'RN:ModalHostView' : 'RN:View',
      parentElement: asNode(path.slice(0, -1)),
      getBoundingClientRect: () => ({ top: topOf(path), bottom: topOf(path) + box.height }),
      ...(isList(box) && {
        scrollTop: scrolledBy(box),
        scrollHeight: box.children[0]?.height ?? 0,
        clientHeight: box.height,
        scrollTo: ({ y }: { y: number }) => scroll(box, y),
      }),
    }
  );
}

/** `layOut` gives the present layout. */
export async function focus(field: NativeElement, layOut: () => Box[]) {
  const current = jest.spyOn(TextInput.State, 'currentlyFocusedInput');
  current.mockImplementation(
    () => asNode(findLastPath(layOut(), ({ element }) => element === field) ?? []) as never,
  );
  await act(async () => field.props.onFocus?.({ nativeEvent: {} }));
}

async function tellKeyboard({ os, width, height, insets, keyboard }: Phone, isOpen: boolean) {
  const isIOS = os === 'ios';
  const size = { screenX: 0, width, height: keyboard + (isIOS ? insets.bottom : 0) };
  const open = { ...size, screenY: height - insets.bottom - keyboard };
  const closed = { ...size, screenY: height };
  const event = {
    ...{ duration: 0, easing: 'keyboard' },
    ...(isOpen
      ? { startCoordinates: closed, endCoordinates: open }
      : { startCoordinates: open, endCoordinates: closed }),
  };
  const change = isOpen ? 'Show' : 'Hide';
  const moments = [...(isIOS ? [`keyboardWill${change}`] : []), `keyboardDid${change}`];
  await act(async () => moments.forEach((moment) => DeviceEventEmitter.emit(moment, event)));
}

export const openKeyboard = (phone: Phone) => tellKeyboard(phone, true);
export function closeKeyboard(phone: Phone) {
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(null as never);
  return tellKeyboard(phone, false);
}

/** Whether it is neither under the keyboard nor outside the lists around it. */
function isInSight(path: Path, { height, insets, keyboard }: Phone) {
  const lists = path.flatMap((box, depth) => (isList(box) ? [path.slice(0, depth + 1)] : []));
  const top = Math.max(0, ...lists.map(topOf));
  const bottoms = lists.map((list) => topOf(list) + list.at(-1)!.height);
  const bottom = Math.min(height - insets.bottom - keyboard, ...bottoms);
  const line = Math.min(path.at(-1)!.height, LINE);
  return topOf(path) >= top - 1 && topOf(path) + line <= bottom + 1;
}

const isField = ({ element }: Box) => element.type === 'TextInput' && element.props.editable !== false;

export const findFields = (windows: Box[]) =>
  windows
    .flatMap(flatten)
    .filter(isField)
    .map(({ element }) => element);

const saysOnly = (text: string) => (box: Box) =>
  box.element.type === 'Text' && textOf(box).toLowerCase() === text.toLowerCase();

/** iPhones bring a covered field to the keyboard's edge themselves, if the list around it lets them. */
const comesBySystem = (path: Path, { os }: Phone) =>
  os === 'ios' && path.some(({ element }) => element.props.automaticallyAdjustKeyboardInsets);

/** Names what people who type in this field can't see: the field, or the button that goes on. */
export function findHidden(
  windows: Box[],
  field: NativeElement,
  button: string | undefined,
  phone: Phone,
): string[] {
  const place = findLastPath(windows, ({ element }) => element === field);
  const isCovered = !place || (!isInSight(place, phone) && !comesBySystem(place, phone));
  const faults = isCovered ? ['the focused field is hidden while people type'] : [];
  if (!button) return faults;
  const buttonPlace = findLastPath(windows, saysOnly(button));
  if (!buttonPlace) return [...faults, `there is no button “${button}” while people type`];
  return isInSight(buttonPlace, phone) ? faults : [...faults, `“${button}” is hidden while people type`];
}
