import { fireEvent, render, screen } from '@testing-library/react';

import { PressableOpacity } from './pressable-opacity';
import { renewLastTap } from './stray-tap';

test('a quick series of presses counts once when asked to', () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(0);
  const onPress = jest.fn();
  const pressAt = (time: number) => {
    now.mockReturnValue(time);
    fireEvent.click(screen.getByRole('button'));
  };
  const { rerender } = render(<PressableOpacity onPress={onPress} withDebounce debounceDeley={1000} />);
  [0, 300, 999, 1001].forEach(pressAt);
  expect(onPress).toHaveBeenCalledTimes(2);

  rerender(<PressableOpacity onPress={onPress} />);
  [1002, 1003].forEach(pressAt);
  expect(onPress).toHaveBeenCalledTimes(4);

  rerender(<PressableOpacity onPress={onPress} disabled />);
  pressAt(5000);
  expect(onPress).toHaveBeenCalledTimes(4);
});

test.each([
  ['the space key turns a switch', 'switch', ' '],
  ['Enter opens a link', 'link', 'Enter'],
] as const)('%s, once for each press, unless it is disabled', (_, role, key) => {
  const onPress = jest.fn();
  const { rerender } = render(<PressableOpacity role={role} aria-checked={false} onPress={onPress} />);
  fireEvent.keyDown(screen.getByRole(role), { key });
  fireEvent.keyDown(screen.getByRole(role), { key, repeat: true });
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(<PressableOpacity role={role} aria-checked={false} onPress={onPress} disabled />);
  fireEvent.keyDown(screen.getByRole(role), { key });
  expect(onPress).toHaveBeenCalledTimes(1);
});

function tapAt(timeStamp: number, button: HTMLElement, { pageX = 100, detail = 1 } = {}) {
  const event = new MouseEvent('click', { bubbles: true, cancelable: true, detail });
  Object.entries({ timeStamp, pageX, pageY: 200 }).forEach(([key, value]) =>
    Object.defineProperty(event, key, { value }),
  );
  fireEvent(button, event);
}

test('the second tap of a double tap presses only what the first one pressed', () => {
  const onPress = jest.fn();
  const draw = (...ids: number[]) => (
    <>
      {['Edit', 'Cancel'].map((name) => (
        <PressableOpacity key={name} aria-label={name} onPress={() => onPress(name)} />
      ))}
      {ids.map((id) => (
        <PressableOpacity
          key={id}
          aria-label="Delete: Untitled"
          onPress={() => onPress('Delete: Untitled')}
        />
      ))}
    </>
  );
  const { rerender } = render(draw(1, 2));
  const tap = (name: string, timeStamp: number, place?: { pageX?: number; detail?: number }) => {
    tapAt(timeStamp, screen.getAllByRole('button', { name })[0], place);
    return onPress.mock.lastCall[0] === name && onPress.mock.calls.length;
  };
  expect(tap('Edit', 1000)).toBe(1);
  expect(tap('Edit', 1200)).toBe(2);
  expect(tap('Cancel', 1500)).toBe(false);
  // Later, on a neighbour, or by keyboard.
  expect(tap('Cancel', 1700)).toBe(3);
  expect(tap('Edit', 1750, { pageX: 125 })).toBe(4);
  expect(tap('Cancel', 1800, { pageX: 125, detail: 0 })).toBe(5);

  const remove = 'Delete: Untitled';
  expect(tap(remove, 3000)).toBe(6);
  // The next entry moves up, and has the same name.
  rerender(draw(2));
  expect(tap(remove, 3100)).toBe(6);
  // The press has mounted the same button anew.
  expect(tap(remove, 4000)).toBe(7);
  rerender(draw(3));
  expect(tap(remove, 4100)).toBe(8);
});

test('a tap counts as the second one, too, if what is under the finger has come late', () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(0);
  const onPress = jest.fn();
  render(
    <>
      <PressableOpacity aria-label="Remove the first" onPress={() => undefined} />
      <PressableOpacity aria-label="Remove the next" onPress={onPress} />
    </>,
  );
  const [first, next] = screen.getAllByRole('button');
  // Events have a clock of their own.
  tapAt(10_000, first);
  now.mockReturnValue(900);
  renewLastTap();
  tapAt(11_200, next);
  expect(onPress).not.toHaveBeenCalled();
  tapAt(11_200, next, { pageX: 150 });
  tapAt(11_700, next);
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a double tap counts as one where the second press would take the first one back', () => {
  const onPress = jest.fn();
  render(<PressableOpacity countsOnce onPress={onPress} />);
  [20_000, 20_300, 20_500].forEach((time) => tapAt(time, screen.getByRole('button')));
  expect(onPress).toHaveBeenCalledTimes(2);
});
