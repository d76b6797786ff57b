/*
 * Checks when the two buttons accept a press, what they show, and which title colour wins.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { AppearanceProvider } from '@/theme/appearance';

import { ActionButton } from './action-button';
import { SubmitButton } from './submit-button';

const onPress = jest.fn();

// The mock is shared by all tests, so its count must start at zero each time; otherwise the press
// from the first row would count in the next.
beforeEach(() => onPress.mockClear());

test.each([
  [{}, 1],
  [{ isActive: false }, 0],
  [{ loading: true }, 0],
  [{ disabled: true }, 0],
])('a submit button with %p takes %p presses', (props, presses) => {
  render(<SubmitButton title="Save" onPress={onPress} {...props} />, { wrapper: AppearanceProvider });
  // Finding the button by name also proves that a loading button keeps its label after its title
  // has left the screen.
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(screen.queryByText('Save') === null).toBe('loading' in props);
});

test('an inactive title keeps its grey', () => {
  render(<SubmitButton title="Save" isActive={false} titleStyle={{ color: 'red' }} />, {
    wrapper: AppearanceProvider,
  });
  // This is #B8B6AF as the browser reports it; the red passed in must lose.
  expect(getComputedStyle(screen.getByText('Save')).color).toBe('rgb(184, 182, 175)');
});

test('an action button that stands in another control leaves the press to it', () => {
  const { rerender } = render(<ActionButton text="Save" useView onPress={onPress} />, {
    wrapper: AppearanceProvider,
  });
  // With useView there is no button role, and a click on the text must not reach onPress.
  expect(screen.queryByRole('button')).toBeNull();
  fireEvent.click(screen.getByText('Save'));
  expect(onPress).not.toHaveBeenCalled();

  rerender(<ActionButton text="Save" show={false} />);
  expect(screen.queryByText('Save')).toBeNull();
});
