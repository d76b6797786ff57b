import { act, fireEvent, render } from '@testing-library/react';

import { retryFailed, useFailure } from '@/hooks/retries';

import { Picture } from './picture';

const image = () => document.querySelector('img');

function Card() {
  const [hasFailed, fail] = useFailure(1);
  return hasFailed ? <p>No picture</p> : <Picture source="https://orvo.example/a.jpg" onError={fail} />;
}

test('a picture that failed is asked for anew at the next chance, also where something stood in for it', () => {
  render(<Picture source="https://orvo.example/b.jpg" />);
  const first = image();
  act(() => retryFailed());
  expect(image()).toBe(first);
  fireEvent.error(first!);
  act(() => retryFailed());
  expect(image()).toBeTruthy();
  expect(image()).not.toBe(first);
});

test('a card shows its substitute until then', () => {
  const { queryByText } = render(<Card />);
  fireEvent.error(image()!);
  expect(queryByText('No picture')).toBeTruthy();
  act(() => retryFailed());
  expect(queryByText('No picture')).toBeNull();
  expect(image()).toBeTruthy();
});
