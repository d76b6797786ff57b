import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { ROUTE_TREE, type NavigatorTable, type RouteTarget } from '@/routes/route-tree';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { loadFirstScreen } from './preload';
import { RootNavigator } from './root-navigator';

jest.mock('./screens', () => jest.requireActual('./test-screens'));

// The tabs are loaded with `import()`; the app does that while people look at the first screen.
beforeAll(() => loadFirstScreen('RootStack'));

async function openApp(initialArea: 'AuthStack' | 'RootStack') {
  // The library warns of nested routes with the same name; the route tree has them on purpose.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const view = render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 414, height: 896 }, insets }}>
      <Provider store={store}>
        <AppearanceProvider>
          <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
            <RootNavigator initialArea={initialArea} />
          </NavigationContainer>
        </AppearanceProvider>
      </Provider>
    </SafeAreaProvider>,
  );
  await act(async () => undefined);
  return view;
}
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

const HIDDEN = '[aria-hidden="true"], [style*="display: none"]';

const shownNames = () =>
  Array.from(document.querySelectorAll('[role="heading"]'))
    .filter((heading) => !heading.closest(HIDDEN))
    .map(({ textContent }) => textContent);

test('moves of one tick all count, whatever is mounted', async () => {
  await openApp('AuthStack');
  expect(shownNames()).toEqual(['Landing']);

  act(() => {
    NavigationService.navigate('Settings');
    NavigationService.navigate('Support', { title: 'Inquire' });
    NavigationService.pushForce('FAQ');
  });
  expect(shownNames()).toEqual(['FAQ']);
  expect(NavigationService.getCurrentRoute()).toMatchObject({ routeName: 'FAQ' });
  act(NavigationService.back);
  expect(NavigationService.getCurrentRoute()).toMatchObject({
    routeName: 'Support',
    params: { title: 'Inquire' },
  });
  act(NavigationService.back);
  act(NavigationService.back);
  expect(shownNames()).toEqual(['Home']);
  act(NavigationService.back);
  expect(shownNames()).toEqual(['Home']);
});

/** The names of all routes with a screen, without the tabs that a screen draws itself. */
function screenRoutes(table: NavigatorTable): string[] {
  return Object.entries<RouteTarget>(table.routes).flatMap(([name, place]) =>
    typeof place === 'string' || place.kind === 'pages' ? [name] : screenRoutes(place),
  );
}

test('the screen of every route shows after many moves', async () => {
  await openApp('RootStack');
  const names = [...new Set(screenRoutes(ROUTE_TREE))] as RouteName[];
  const { navigate, pushForce, navigateWithoutBackAction, back } = NavigationService;
  names.forEach((name, index) => {
    const move = [navigate, pushForce, navigate, navigateWithoutBackAction][index % 4];
    act(() => {
      if (index % 3 === 0) back();
      // Opens a new area, so that the screens below don't pile up.
      if (index % 8 === 0) navigate('Landing');
      move(name, { index });
    });
    expect([index, shownNames().at(-1)]).toEqual([index, name]);
  });
}, 30_000);
