import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';

import { showAlert } from '@/alerts/alert-presets';
import { closeAlert } from '@/store/alert';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { AlertModal } from './alert-modal';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

beforeEach(() => {
  while (store.getState().alert.currentAlert) store.dispatch(closeAlert());
  render(
    <Provider store={store}>
      <AppearanceProvider>
        <AlertModal />
      </AppearanceProvider>
    </Provider>,
  );
});

it('shows one alert after another and runs the actions of the one that was closed', () => {
  const done: string[] = [];
  const raise = (title: string) =>
    showAlert(title, `About ${title}`, [
      { text: 'Go', onPress: () => done.push(`${title} first`) },
      { text: 'Other', onPress: () => done.push(`${title} second`) },
      null,
      null,
      { onPress: () => done.push(`${title} closed`) },
    ]);
  act(() => ['A', 'B', 'A', 'C'].forEach(raise));

  press('Go');
  const shown = screen.getByRole('alertdialog', { name: 'B', description: 'About B' });
  expect(shown.contains(document.activeElement)).toBe(true);
  press('Other');
  press('Close');
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(done).toEqual(['A first', 'A closed', 'B closed', 'B second', 'C closed']);
});

it('accepts only a text that passes, and hands it over as it stands', () => {
  const onPress = jest.fn();
  const input = { validationFunciton: (text: string) => text.length > 2, validationError: 'Too short' };
  act(() => showAlert('Name', null, [{ text: 'Save', onPress }], { input }));
  const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } });

  expect(screen.queryByText('Too short')).toBeNull();
  type('ab');
  expect(screen.getByText('Too short')).toBeTruthy();
  press('Save');
  expect(onPress).not.toHaveBeenCalled();
  type('abc');
  press('Save');
  expect(onPress).toHaveBeenCalledWith('abc');
});
