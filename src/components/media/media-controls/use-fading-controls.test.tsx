/*
 * Drives useFadingControls through a small component with fake timers: one button toggles the
 * controls, the other hides them as new content would, and focusHold keeps them while they have
 * the focus.
 */
import { act, render, screen } from '@testing-library/react';

import { useFadingControls } from './use-fading-controls';

function Film({ isHeld = false }) {
  const { isShown, toggle, hide, focusHold } = useFadingControls(isHeld);
  return (
    <>
      <button onClick={toggle}>Picture</button>
      <button onClick={hide}>Next film</button>
      {isShown && (
        <div {...focusHold}>
          <button>Mute</button>
        </div>
      )}
    </>
  );
}

const press = (name: string) => act(() => screen.getByText(name).click());
const isShown = () => screen.queryByText('Mute') !== null;
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

it('stay while the focus is in them, also when the next film comes', () => {
  jest.useFakeTimers();
  render(<Film />);
  press('Picture');
  act(() => screen.getByText('Mute').focus());
  wait(20_000);
  press('Next film');
  expect(isShown()).toBe(true);

  act(() => screen.getByText('Mute').blur());
  // The timer takes 350 + 3000 = 3350 ms and restarts while the focus is there, so 3400 is enough
  // for it to run out once more.
  wait(3400);
  expect(isShown()).toBe(false);

  press('Picture');
  press('Next film');
  expect(isShown()).toBe(false);
});

it.each([
  ['that was there first', true],
  ['that began while they were shown', false],
])('stay for the usual time after a hold %s', (_, isHeld) => {
  jest.useFakeTimers();
  const { rerender } = render(<Film isHeld={isHeld} />);
  press('Picture');
  rerender(<Film isHeld />);
  press('Next film');
  wait(20_000);
  rerender(<Film />);
  // 3000 is still within the 3350 ms that start when the hold ends; 400 more go past it.
  wait(3000);
  expect(isShown()).toBe(true);
  wait(400);
  expect(isShown()).toBe(false);
});

it('are not shown by a film that begins to play as soon as it comes', () => {
  jest.useFakeTimers();
  const { rerender } = render(<Film isHeld />);
  // The hold ends before its zero-delay timer has run; the effect's cleanup clears it, so nothing
  // appears.
  rerender(<Film />);
  wait(0);
  expect(isShown()).toBe(false);
});
