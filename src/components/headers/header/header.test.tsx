/*
 * Renders the headers into a DOM and checks which buttons and texts exist and what a press causes.
 * ContentPageHeader depends on route params and navigation, so openPage mounts it in a real stack,
 * while Header gets all it needs from props and the providers.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import type { RouteParams } from '@/routes/route-params';
import { store } from '@/store/store';
import { setMiniFullscreen } from '@/store/video-player';
import { AppearanceProvider } from '@/theme/appearance';

import { ContentPageHeader } from './content-page-header';
import { Header } from './header';

/**
 * With initial metrics SafeAreaProvider renders its children at once; otherwise it would wait for
 * a native measurement.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 414, height: 896 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/**
 * Given as the wrapper option, it also surrounds what rerender receives, so the last test passes
 * only the header there.
 */
const withProviders = ({ children }: { children: React.ReactNode }) => (
  <SafeAreaProvider initialMetrics={METRICS}>
    <Provider store={store}>
      <AppearanceProvider>{children}</AppearanceProvider>
    </Provider>
  </SafeAreaProvider>
);

type Routes = { list: undefined; page: RouteParams['Devozor'] | undefined };

/**
 * Starts with "page" already on top of "list", so that going back has a target. The returned ref
 * lets a test ask which route is current.
 */
function openPage(params?: Partial<RouteParams['Devozor']>) {
  const navigator = createNavigationContainerRef<Routes>();
  const Stack = createStackNavigator<Routes>();
  render(
    <NavigationContainer
      ref={navigator}
      initialState={{ index: 1, routes: [{ name: 'list' }, { name: 'page', params }] }}
    >
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="list">{() => null}</Stack.Screen>
        <Stack.Screen name="page" component={ContentPageHeader} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: withProviders },
  );
  return navigator;
}

// The callback notes the current route at the moment it runs. "list" shows that goBack had already
// taken effect; with the two calls in leave swapped it would be "page".
test('a content page closes first and then tells its opener', () => {
  const routes: (string | undefined)[] = [];
  const navigator = openPage({
    closeButton: true,
    // Reads navigator only on the press, when openPage has long returned it.
    onBackPress: () => routes.push(navigator.getCurrentRoute()?.name),
  });
  expect(screen.queryByText('Back')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(routes).toEqual(['list']);
});

// The dispatch is wrapped in act so that the header has rendered again before the second query.
test('a content page without an origin leads "Back", and its header makes room for the player', () => {
  openPage({ from: '' });
  expect(screen.getByText('Back')).toBeTruthy();
  act(() => void store.dispatch(setMiniFullscreen(true)));
  expect(screen.queryByText('Back')).toBeNull();
});

// With an empty text the button can be found by name only through its aria-label fallback.
test('the general header can leave only its strip, and its way back needs no text', () => {
  const onBackPress = jest.fn();
  const { rerender } = render(<Header back="" onBackPress={onBackPress} />, { wrapper: withProviders });
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  expect(onBackPress).toHaveBeenCalledTimes(1);
  rerender(<Header back="" onBackPress={onBackPress} noHeader />);
  expect(screen.queryByRole('button')).toBeNull();
});
