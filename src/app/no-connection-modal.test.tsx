import { fireEvent, render, screen } from '@testing-library/react';
import { act } from 'react';
import { Provider } from 'react-redux';

import { closeModal, openModal } from '@/store/modals';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { NoConnectionModal } from './no-connection-modal';

const setConnected = (isConnected: boolean) =>
  act(() => {
    jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isConnected);
    window.dispatchEvent(new Event(isConnected ? 'online' : 'offline'));
  });

function loseConnection() {
  setConnected(true);
  setConnected(false);
}

const isShown = () => !!screen.queryByText('No connection');

beforeEach(() => {
  setConnected(true);
  render(
    <Provider store={store}>
      <AppearanceProvider>
        <NoConnectionModal />
      </AppearanceProvider>
    </Provider>,
  );
});

test('an app in the background tells nothing; the next loss counts anew', () => {
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  loseConnection();
  visibility.mockReturnValue('visible');
  expect(isShown()).toBe(false);
  loseConnection();
  expect(isShown()).toBe(true);
  fireEvent.click(screen.getByText('Close'));
  expect(isShown()).toBe(false);
});

test('whoever is typing hears of it afterwards, unless the connection is back by then', () => {
  const field = document.body.appendChild(document.createElement('input'));
  act(() => field.focus());
  loseConnection();
  setConnected(true);
  act(() => field.blur());
  expect(isShown()).toBe(false);
  act(() => field.focus());
  loseConnection();
  expect(isShown()).toBe(false);
  act(() => field.blur());
  expect(isShown()).toBe(true);
  fireEvent.click(screen.getByText('Close'));
  act(() => field.focus());
  act(() => field.blur());
  expect(isShown()).toBe(false);
  field.remove();
});

test('the notice waits behind an open modal, once however often the connection breaks', () => {
  act(() => void store.dispatch(openModal('CERTIFICATE')));
  loseConnection();
  loseConnection();
  expect(isShown()).toBe(false);
  act(() => void store.dispatch(closeModal('CERTIFICATE')));
  expect(isShown()).toBe(true);
  loseConnection();
  fireEvent.click(screen.getByText('Close'));
  expect(store.getState().modals).toEqual({ openedModal: null, queue: [] });
});

test('the notice that waits is dropped when the connection is back', () => {
  act(() => void store.dispatch(openModal('CERTIFICATE')));
  loseConnection();
  setConnected(true);
  act(() => void store.dispatch(closeModal('CERTIFICATE')));
  expect(isShown()).toBe(false);
});
