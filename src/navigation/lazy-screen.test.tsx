/*
 * Opens screens made by `lazyScreen` whose download or first render fails, and follows them
 * through the retry button until they show.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { reportCaught } from '@/platform/crash-reports';
import { AppearanceProvider } from '@/theme/appearance';

import { lazyScreen } from './lazy-screen';

jest.mock('@/platform/crash-reports', () => ({ reportCaught: jest.fn() }));

const Art = () => <Text>Art</Text>;

test('a screen that could not be fetched is fetched when asked again, and then at hand', async () => {
  // Only the first call is rejected; later ones fall back to the function that delivers the
  // module.
  const fetchModule = jest.fn(async () => ({ Art })).mockRejectedValueOnce(new Error('offline'));
  const Screen = lazyScreen(fetchModule, 'Art');
  // There is no navigator around the screen, so its navigation context is empty and a failed
  // download doesn't go on to offer an update.
  const open = () => render(<Screen />, { wrapper: AppearanceProvider });

  open();
  expect(screen.getByRole('progressbar')).toBeTruthy();
  fireEvent.click(await screen.findByRole('button', { name: 'Try Again' }));
  expect(await screen.findByText('Art')).toBeTruthy();
  // The second copy finds the component that `lazyScreen` kept. It shows without waiting and
  // without a third fetch.
  open();
  expect(screen.getAllByText('Art')).toHaveLength(2);
  expect(fetchModule).toHaveBeenCalledTimes(2);
});

test('a screen that breaks is reported, and can be opened again', async () => {
  // React logs errors that a boundary catches, which would clutter the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const error = new Error('No such field');
  let isBroken = true;
  const Picture = () => {
    if (isBroken) throw error;
    return <Text>Picture</Text>;
  };
  const Screen = lazyScreen(async () => ({ Picture }), 'Picture');

  render(<Screen />, { wrapper: AppearanceProvider });
  const retry = await screen.findByRole('button', { name: 'Try Again' });
  expect(reportCaught).toHaveBeenCalledWith(error);
  isBroken = false;
  // The code is already loaded, so the retry merely renders it again and the text can be looked up
  // at once.
  fireEvent.click(retry);
  expect(screen.getByText('Picture')).toBeTruthy();
});
