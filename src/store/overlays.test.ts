import { closeAlert, showAlert } from './alert';
import { closeModal, openModal } from './modals';
import { reset, store } from './store';
import { clearOrderToasts, clearPassingToasts, showNextToast, showToast } from './toast';

const modals = () => store.getState().modals;

describe('the modal slot', () => {
  const actions = { key: 'APPLE_TV_ACTIONS', type: 'VAULT' } as const;

  beforeEach(() => void store.dispatch(reset()));

  test('shows one after the other', () => {
    store.dispatch(openModal(actions));
    store.dispatch(openModal('QR_READER'));
    store.dispatch(openModal('QR_READER'));
    store.dispatch(closeModal('APPLE_TV_ACTIONS'));
    expect(modals()).toEqual({ openedModal: 'QR_READER', queue: ['QR_READER'] });
    store.dispatch(closeModal('QR_READER'));
    expect(modals()).toEqual({ openedModal: 'QR_READER', queue: [] });
    store.dispatch(closeModal('QR_READER'));
    expect(modals()).toEqual({ openedModal: null, queue: [] });
  });

  test('forgets a waiting one that is closed', () => {
    store.dispatch(openModal('NO_CONNECTION'));
    store.dispatch(openModal(actions));
    store.dispatch(openModal('QR_READER'));
    store.dispatch(closeModal('APPLE_TV_ACTIONS'));
    expect(modals()).toEqual({ openedModal: 'NO_CONNECTION', queue: ['QR_READER'] });
  });
});

test('an alert like the shown one is dropped; others wait, even when they are alike', () => {
  const shown = () => store.getState().alert.currentAlert?.[1];
  for (const subtitle of ['one', 'one', 'two', 'two']) store.dispatch(showAlert('Sorry', subtitle));
  const seen = [];
  while (shown()) {
    seen.push(shown());
    store.dispatch(closeAlert());
  }
  expect(seen).toEqual(['one', 'two', 'two']);
});

test('after the last toast the next one shows at once', () => {
  store.dispatch(showToast({ text: 'one' }));
  store.dispatch(showNextToast());
  expect(store.getState().toast).toEqual({ currentToast: null, queue: [] });
  store.dispatch(showToast({ text: 'two' }));
  expect(store.getState().toast.currentToast).toEqual({ text: 'two' });
});

test('toasts that leave by themselves are taken away, those that people must close are not', () => {
  const stays = { text: 'offline', disableAutoHide: true };
  for (const toast of [{ text: 'one' }, stays, { text: 'two' }]) store.dispatch(showToast(toast));
  store.dispatch(clearPassingToasts());
  expect(store.getState().toast).toEqual({ currentToast: stays, queue: [] });

  const failure = { text: 'failed', disableAutoHide: true, isAboutOrder: true };
  store.dispatch(showToast(failure));
  store.dispatch(clearOrderToasts());
  expect(store.getState().toast).toEqual({ currentToast: stays, queue: [] });
  // Nobody else must find them.
  store.dispatch(reset());
  expect(store.getState().toast.currentToast).toBeNull();
});
