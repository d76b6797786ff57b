/*
 * Types full-width digits into a field whose owner turns them into plain ones, to check when the
 * rewritten text replaces the composed one. The setup leaves each test in the middle of composing,
 * with the full-width text in the field and "50" in the owner's state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useRef, useState } from 'react';
import type { TextInput as TextInputElement } from 'react-native';

import { TextInput } from '.';

/** Rewrites what is typed, as fields for numbers do. */
function Digits() {
  const ref = useRef<TextInputElement>(null);
  const [digits, setDigits] = useState('');
  return (
    <>
      <TextInput
        ref={ref}
        value={digits}
        onChangeText={(text) => setDigits(text.normalize('NFKC').replace(/\D/g, ''))}
      />
      <output>{digits}</output>
      <button onClick={() => setDigits('')}>Clear</button>
    </>
  );
}

const type = (text: string, isComposing: boolean) =>
  fireEvent.input(screen.getByRole('textbox'), { target: { value: text }, isComposing });
const shown = () => screen.getByRole<HTMLInputElement>('textbox').value;
const result = () => screen.getByRole('status').textContent;

beforeEach(() => {
  jest.useFakeTimers();
  render(<Digits />);
  for (const text of ['５', '５０']) {
    type(text, true);
    expect([shown(), result()]).toEqual([text, text.normalize('NFKC')]);
  }
});
afterEach(() => jest.useRealTimers());

test.each(['compositionEnd', 'blur'] as const)('a composed text is rewritten after "%s"', (end) => {
  fireEvent[end](screen.getByRole('textbox'));
  // The end of composing is handled in a timer, so the field changes only once that has run.
  act(() => jest.runAllTimers());
  expect(shown()).toBe('50');
});

test('a last change that is reported after the end of composing is kept', async () => {
  const field = screen.getByRole('textbox');
  // The prototype's setter bypasses React's own record of the value; otherwise React would see no
  // change in the `input` event below.
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(field, '５１');
  await act(async () => fireEvent.compositionEnd(field));
  fireEvent.input(field);
  expect([shown(), result()]).toEqual(['51', '51']);
});

test('a field can be cleared while an input method composes', () => {
  // The owner's value goes from "50" to "", which differs from the result kept for the composed
  // text, so that text is dropped.
  fireEvent.click(screen.getByRole('button'));
  expect(shown()).toBe('');
});
