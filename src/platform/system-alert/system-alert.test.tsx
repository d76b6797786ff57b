/*
 * Queues one alert before the host is rendered and another while the first is open, so "Done" may
 * appear only after "Remove" is clicked.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { act } from 'react';

import { systemAlert, SystemAlertHost } from '.';

test('alerts wait for their turn and answer once', () => {
  const remove = jest.fn();
  systemAlert('Remove?', 'For good', [
    { text: 'Remove', onPress: remove },
    { text: 'Keep', style: 'cancel' },
  ]);
  render(<SystemAlertHost />);
  act(() => systemAlert('Done'));

  expect(screen.getByRole('alertdialog', { description: 'For good', hidden: true })).toBeTruthy();
  // Focus lands on the button styled "cancel", though it is listed second.
  expect(document.activeElement?.textContent).toBe('Keep');
  expect(screen.queryByText('Done')).toBeNull();
  fireEvent.click(screen.getByText('Remove'));
  expect(remove).toHaveBeenCalledTimes(1);
  // "Done" came without buttons, so this "OK" is the default one.
  fireEvent.click(screen.getByText('OK'));
  expect(screen.queryByText('Done')).toBeNull();
});
