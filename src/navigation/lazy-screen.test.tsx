import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { AppearanceProvider } from '@/theme/appearance';

import { lazyScreen } from './lazy-screen';

const Art = () => <Text>Art</Text>;

test('a screen that could not be fetched is fetched when asked again, and then at hand', async () => {
  const fetchModule = jest.fn(async () => ({ Art })).mockRejectedValueOnce(new Error('offline'));
  const Screen = lazyScreen(fetchModule, 'Art');
  const open = () => render(<Screen />, { wrapper: AppearanceProvider });

  open();
  expect(screen.getByRole('progressbar')).toBeTruthy();
  fireEvent.click(await screen.findByRole('button', { name: 'Try Again' }));
  expect(await screen.findByText('Art')).toBeTruthy();
  open();
  expect(screen.getAllByText('Art')).toHaveLength(2);
  expect(fetchModule).toHaveBeenCalledTimes(2);
});
