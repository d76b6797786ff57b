import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { ArtTour } from './art-tour';

let mockIsFree = false;
jest.mock('@/platform/orientation', () => ({
  rotateWithDevice: () => {
    mockIsFree = true;
    return () => void (mockIsFree = false);
  },
}));
jest.mock('@/api/search', () => ({ searchArtworks: () => new Promise(() => {}) }));

// The phone's own animations never run here; those in JavaScript do.
const animations = jest.requireActual('react-native/src/private/animated/NativeAnimatedHelper').default;
animations.shouldUseNativeDriver = () => false;

const Stack = createStackNavigator<Record<string, object | undefined>>();

test('a tour rotates with the phone, also one that was opened from another', async () => {
  jest.useFakeTimers();
  const navigator = createNavigationContainerRef<Record<string, object | undefined>>();
  let app!: ReactTestRenderer;
  await act(async () => {
    app = create(
      <Provider store={store}>
        <AppearanceProvider>
          <NavigationContainer ref={navigator}>
            <Stack.Navigator>
              <Stack.Screen name="Home">{() => null}</Stack.Screen>
              <Stack.Screen name="ArtTour" component={ArtTour} />
            </Stack.Navigator>
          </NavigationContainer>
        </AppearanceProvider>
      </Provider>,
    );
  });
  /** Right after the move, and once the closed page has slid away. */
  const isFreeAfter = async (move: () => void) => {
    await act(async () => move());
    const isFree = [mockIsFree];
    await act(async () => jest.advanceTimersByTime(800));
    return [...isFree, mockIsFree];
  };
  const open = () => navigator.dispatch(StackActions.push('ArtTour', { context: 'TAG', tag: 'sky' }));
  expect(await isFreeAfter(open)).toEqual([true, true]);
  expect(await isFreeAfter(open)).toEqual([true, true]);
  expect(await isFreeAfter(navigator.goBack)).toEqual([true, true]);
  expect(app.root.findAllByType(ArtTour)).toHaveLength(1);
  expect(await isFreeAfter(navigator.goBack)).toEqual([false, false]);
  await act(async () => app.unmount());
});
