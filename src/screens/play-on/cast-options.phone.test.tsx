import { Platform } from 'react-native';
import { CastButton, CastContext } from 'react-native-google-cast';
import { Provider } from 'react-redux';
import { act, create, type ReactTestInstance, type ReactTestRenderer } from 'react-test-renderer';

import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { CastOptions } from './cast-options';
import { addToInAppQueue } from './in-app-queue';

jest.mock('react-native-google-cast', () => ({
  CastButton: () => null,
  CastContext: { showCastDialog: jest.fn(async () => true) },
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
  // An iPhone's list only opens for this button, which lies over the row. On Android the cast library presses it itself.
  const isIphone = Platform.OS === 'ios';
  const isAround = (node: ReactTestInstance) => node.findAllByType(CastButton).length === 1;
  const isNamed = ({ props }: ReactTestInstance) => props['aria-label'] === 'Chromecast';
  const row = options.root.findAll((node) => node.props.onPress && (isIphone ? isAround : isNamed)(node))[0];
  expect(options.root.findAllByType(CastButton)).toHaveLength(1);
  await act(async () => row.props.onPress());
  expect(CastContext.showCastDialog).toHaveBeenCalledTimes(isIphone ? 0 : 1);
  expect(addToInAppQueue).toHaveBeenCalledTimes(1);
  // On iOS play-on stays open.
  expect(close).toHaveBeenCalledTimes(isIphone ? 0 : 1);
});
