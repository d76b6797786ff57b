/*
 * Presses a slider with the secondary button and then the main one, counting grabs and the presses
 * that reach its container.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { Slider } from './index';

test('a slider is grabbed by the main button only, and keeps its pointer from the gestures around it', () => {
  const around = jest.fn();
  const onGrab = jest.fn();
  const { container } = render(
    <Slider value={0} color="red" restColor="grey" label="Position" onGrab={onGrab} onMove={() => {}} />,
  );
  container.addEventListener('pointerdown', around);
  // jsdom's pointer events lack the button.
  for (const button of [2, 0])
    fireEvent(screen.getByRole('slider'), new MouseEvent('pointerdown', { button, bubbles: true }));
  expect([onGrab.mock.calls.length, around.mock.calls.length]).toEqual([1, 0]);
});
