import { fireEvent, render, screen } from '@testing-library/react';
import { act } from 'react';

import { systemAlert, SystemAlertHost } from '.';

test('alerts wait for their turn and answer once', () => {
  const remove = jest.fn();
  systemAlert('Remove?', 'For good', [
    { text: 'Keep', style: 'cancel' },
    { text: 'Remove', onPress: remove },
  ]);
  render(<SystemAlertHost />);
  act(() => systemAlert('Done'));

  expect(screen.getByText('For good')).toBeTruthy();
  expect(screen.queryByText('Done')).toBeNull();
  fireEvent.click(screen.getByText('Remove'));
  expect(remove).toHaveBeenCalledTimes(1);
  fireEvent.click(screen.getByText('OK'));
  expect(screen.queryByText('Done')).toBeNull();
});
