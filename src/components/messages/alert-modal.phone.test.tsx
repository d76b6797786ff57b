import { Keyboard, Platform } from 'react-native';
import { Provider } from 'react-redux';
import { act, create } from 'react-test-renderer';

import { showAlert } from '@/alerts/alert-presets';
import { closeAlert } from '@/store/alert';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { AlertModal } from './alert-modal';

const testOnIPhones = Platform.OS === 'ios' ? test : test.skip;

testOnIPhones('each alert closes the keyboard, which would cover it', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  let app!: ReturnType<typeof create>;
  await act(async () => {
    app = create(
      <Provider store={store}>
        <AppearanceProvider>
          <AlertModal />
        </AppearanceProvider>
      </Provider>,
    );
  });
  expect(dismiss).not.toHaveBeenCalled();
  await act(async () => showAlert('Wrong password'));
  expect(dismiss).toHaveBeenCalledTimes(1);
  await act(async () => showAlert('No connection'));
  await act(async () => void store.dispatch(closeAlert()));
  expect(dismiss).toHaveBeenCalledTimes(2);
  await act(async () => app.unmount());
});
