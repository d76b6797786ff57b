/*
 * Follows a browser's time field through an interrupted entry, where an empty value means an
 * incomplete time: it must neither reach `onPick` nor be overwritten by a render.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { TimeInput } from '.';

const onPick = jest.fn();
const inputOf = (hour: number) => (
  <TimeInput hour={hour} minute={5} label="End" color="red" fontSize={9} isDark={false} onPick={onPick} />
);

test('a time that is still being typed is left alone, and the saved one returns if it stays incomplete', () => {
  const { rerender } = render(inputOf(8));
  const input = screen.getByLabelText<HTMLInputElement>('End');
  expect(input.value).toBe('08:05');
  fireEvent.change(input, { target: { value: '' } });
  // The new hour stays hidden until the blur, which then brings 09:05.
  rerender(inputOf(9));
  expect(input.value).toBe('');
  expect(onPick).not.toHaveBeenCalled();
  fireEvent.blur(input);
  expect(input.value).toBe('09:05');

  fireEvent.change(input, { target: { value: '' } });
  fireEvent.change(input, { target: { value: '13:00' } });
  expect(onPick.mock.calls).toEqual([['13', '00']]);
});
