import { Platform } from 'react-native';
import { CastButton, CastContext } from 'react-native-google-cast';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { CastOptions } from './cast-options';
import { addToInAppQueue } from './in-app-queue';

const mockStartDiscovery = jest.fn(async () => undefined);
jest.mock('react-native-google-cast', () => ({
  CastButton: () => null,
  CastContext: {
    getDiscoveryManager: () => ({ startDiscovery: mockStartDiscovery }),
    showCastDialog: jest.fn(async () => true),
  },
}));
jest.mock('./in-app-queue', () => ({ addToInAppQueue: jest.fn(), logCasting: jest.fn() }));
jest.mock('@/routes/use-params', () => ({ useParams: () => ({}) }));

test('a press on "Chromecast" opens the list of TVs and queues the art', async () => {
  const close = jest.fn();
  let options!: ReactTestRenderer;
  act(() => {
    options = create(
      <Provider store={store}>
        <AppearanceProvider>
          <CastOptions onClose={close} />
        </AppearanceProvider>
      </Provider>,
    );
  });
  // On Android, the cast library opens the list by pressing its own button, which must be on this screen.
  expect(options.root.findAllByType(CastButton)).toHaveLength(Platform.OS === 'android' ? 1 : 0);

  const [row] = options.root.findAll(({ props }) => props['aria-label'] === 'Chromecast' && props.onPress);
  await act(async () => row.props.onPress());
  expect(CastContext.showCastDialog).toHaveBeenCalledTimes(1);
  expect(mockStartDiscovery).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 1 : 0);
  expect(addToInAppQueue).toHaveBeenCalledTimes(1);
  // On iOS play-on stays open.
  expect(close).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 0 : 1);
});
