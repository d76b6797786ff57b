/*
 * Takes a lazyDialog through a failed download, a second try and a closing, with a fake fetch
 * function in place of an import.
 */
import { act, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { showShortToast } from '@/platform/short-toast';

import { AppearanceProvider } from '@/theme/appearance';

import { lazyDialog } from './lazy-dialog';

jest.mock('@/platform/short-toast');

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };
const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={NO_INSETS}>
    <AppearanceProvider>{children}</AppearanceProvider>
  </SafeAreaInsetsContext>
);

const Dialog = ({ isOpen }: { isOpen: boolean; onClose: () => void }) => <p>{isOpen ? 'open' : 'closed'}</p>;

it('fetches a dialog when it first opens; one that does not come is told and can be tried again', async () => {
  // Only the first call fails; later ones deliver the dialog.
  const fetchDialog = jest.fn().mockRejectedValueOnce(new Error()).mockResolvedValue(Dialog);
  const LazyDialog = lazyDialog<Parameters<typeof Dialog>[0]>(fetchDialog);
  const onClose = jest.fn();
  const { rerender } = render(<LazyDialog isOpen={false} onClose={onClose} />, { wrapper });
  // The async act waits for the promises of the fetch to settle before the test goes on.
  const show = (isOpen: boolean) =>
    act(async () => rerender(<LazyDialog isOpen={isOpen} onClose={onClose} />));
  expect(fetchDialog).not.toHaveBeenCalled();

  await show(true);
  expect([onClose, showShortToast].map((told) => jest.mocked(told).mock.calls.length)).toEqual([1, 1]);
  // onClose is a mock and changes nothing, so the test closes the dialog itself. Opening it again
  // then reruns the effect that fetches.
  await show(false);
  await show(true);
  expect(screen.getByText('open')).toBeDefined();
  await show(false);
  // The text is still there because a loaded dialog stays mounted when it closes.
  expect(screen.getByText('closed')).toBeDefined();
  expect(fetchDialog).toHaveBeenCalledTimes(2);
});
