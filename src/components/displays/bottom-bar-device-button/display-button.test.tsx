/*
 * Renders `DisplayButton` with the real store and answers its status requests by hand, the later
 * one first. The name must stay visible after the outdated answer has come in.
 */
import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';

import { refreshDisplayStatus } from '@/actions/displays/refresh-display-status';
import type { CurrentDisplay } from '@/store/remote';
import { setCurrent } from '@/store/remote';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { DisplayButton } from './display-button';

jest.mock('@/actions/displays/refresh-display-status');
jest.mock('@/messaging/push/registration');
jest.mock('./row-frame', () => ({ RowFrame: ({ children }: { children: React.ReactNode }) => children }));

test('a late status of the last display does not hide the name of the one that is steered now', async () => {
  // Holds one resolver for each request in the order they were made: 0 for Kitchen, 1 for Hall.
  const answers: (() => void)[] = [];
  jest
    .mocked(refreshDisplayStatus)
    .mockImplementation(() => new Promise((resolve) => answers.push(() => resolve(undefined))));
  const show = (display: CurrentDisplay) => (
    <Provider store={store}>
      <AppearanceProvider>
        <DisplayButton display={display} count={2} row={{ form: 'full' } as never} />
      </AppearanceProvider>
    </Provider>
  );
  const [kitchen, hall] = [
    { id: 1, name: 'Kitchen', platform: 'tvOS' },
    { id: 2, name: 'Hall', platform: 'tvOS' },
  ] as CurrentDisplay[];
  store.dispatch(setCurrent(kitchen));
  const { rerender } = render(show(kitchen));
  act(() => void store.dispatch(setCurrent(hall)));
  rerender(show(hall));
  // In between, the button still shows Kitchen while Hall is current; it isn't steered then and
  // requests nothing.
  expect(answers).toHaveLength(2);
  await act(async () => answers[1]());
  // If this answer still reached `setReadId`, `readId` would be 1 instead of 2 and the loader
  // would replace the name.
  await act(async () => answers[0]());
  expect(screen.getByText('Hall')).toBeTruthy();
});
