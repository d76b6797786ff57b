import { fireEvent, render, screen } from '@testing-library/react';

import { Slider } from './index';

test('the gestures around a slider don’t follow its pointer', () => {
  const around = jest.fn();
  const onGrab = jest.fn();
  const { container } = render(
    <Slider value={0} color="red" restColor="grey" label="Position" onGrab={onGrab} onMove={() => {}} />,
  );
  container.addEventListener('pointerdown', around);
  fireEvent.pointerDown(screen.getByRole('slider'));
  expect([onGrab.mock.calls.length, around.mock.calls.length]).toEqual([1, 0]);
});
