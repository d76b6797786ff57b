/*
 * Opens the select field in a simulated phone window and picks from its list by role and name. It
 * checks which key is reported, what a disabled choice does, and that a long list stays cheap to
 * draw.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { systemAlert } from '@/platform/system-alert';
import { AppearanceProvider } from '@/theme/appearance';

import { InputSelect, type SelectItem } from './input-select';

jest.mock('@/platform/system-alert', () => ({ systemAlert: jest.fn() }));

/**
 * Given as initial metrics, since the provider renders its children only once it knows the insets,
 * and nothing measures them here.
 */
const WINDOW = {
  frame: { x: 0, y: 0, width: 414, height: 896 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const onSelect = jest.fn();

function open(data: SelectItem[]) {
  // The mock is shared by the tests, so calls from an earlier one are forgotten first.
  onSelect.mockClear();
  render(
    <SafeAreaProvider initialMetrics={WINDOW}>
      <InputSelect label="Field" data={data} onSelect={onSelect} disabledAlertTitle="Not yet" />
    </SafeAreaProvider>,
    { wrapper: AppearanceProvider },
  );
  fireEvent.click(screen.getByRole('button', { name: 'Field' }));
}
const pick = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));

test('a choice is known by its id, or else by its value', () => {
  open([
    { id: 'A', value: 'not this', text: 'Abstract' },
    { value: 'male', text: 'Male' },
  ]);
  pick('Male');
  expect(onSelect).toHaveBeenLastCalledWith('male');
  // The chosen text has become part of the field's name, which proves that the choice is shown.
  fireEvent.click(screen.getByRole('button', { name: 'Field, Male' }));
  pick('Abstract');
  expect(onSelect).toHaveBeenLastCalledWith('A');
});

test('a choice that is not open to everyone says so and chooses nothing', async () => {
  open([{ id: 'EUR', view: 'Euro', disabled: true }]);
  pick('Euro');
  // The alert comes only after the list had time to close, hence the wait.
  await waitFor(() => expect(systemAlert).toHaveBeenCalledWith('Not yet', undefined));
  expect(onSelect).not.toHaveBeenCalled();
  expect(screen.getByRole('button', { name: 'Field' })).toBeTruthy();
});

test('of two thousand years only those in view are drawn', () => {
  // The field passes on an element for each item, so the limit depends on the modal that draws
  // them.
  open(Array.from({ length: 2000 }, (_, index) => ({ id: 2000 - index, text: `${2000 - index}` })));
  expect(screen.getAllByRole('radio').length).toBeLessThan(50);
});
