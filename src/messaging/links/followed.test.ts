import { MODAL_KEYS } from '@/models/modal-keys';
import { openModal } from '@/store/modals';
import { store } from '@/store/store';

import { follow, followAsVisitor } from './followed';

beforeEach(() => jest.useFakeTimers());

it('opens once more what found the session at its end, but forgets anything older', async () => {
  window.history.replaceState(null, '', '/artwork/1003?share=private');
  const open = jest.fn(async () => {});
  let isAnswered = () => {};
  void follow(() => {
    void open();
    return new Promise((resolve) => (isAnswered = resolve));
  });
  // A slow service may take long to refuse the session.
  await jest.advanceTimersByTimeAsync(60_000);
  followAsVisitor();
  followAsVisitor();
  expect(open).toHaveBeenCalledTimes(2);
  expect(window.location.pathname).toBe('/artwork/1003');
  isAnswered();

  await follow(open);
  await jest.advanceTimersByTimeAsync(11_000);
  followAsVisitor();
  expect(open).toHaveBeenCalledTimes(3);
  expect(window.location.pathname).toBe('/');
});

it('leaves no window above the page that opens', async () => {
  store.dispatch(openModal(MODAL_KEYS.QR_READER));
  await follow(async () => {});
  expect(store.getState().modals.openedModal).toBeNull();
});
