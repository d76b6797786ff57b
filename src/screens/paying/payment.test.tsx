import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { showOrderToast } from '@/alerts/toast-presets';
import type { ServicePage } from '@/components/pages/service-page/service-page';
import { isAnyPageHeld } from '@/routes/held-pages';
import { NavigationService } from '@/routes/navigation-service';
import { AppearanceProvider } from '@/theme/appearance';

import { Payment } from './payment';

jest.mock('@/alerts/toast-presets');

let page: Parameters<typeof ServicePage>[0];
jest.mock('@/components/pages/service-page/service-page', () => ({
  ServicePage: (props: typeof page) => {
    page = props;
    return null;
  },
}));

const METRICS = {
  frame: { x: 0, y: 0, width: 414, height: 896 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const ORDER = { artworkPayload: { artwork: { id: 7 }, actionType: 'buy' }, type: 'artwork' };
const OTHERS = ['Tabs', 'Artwork', 'PaymentSuccess', 'PaymentPending', 'PaymentFailure'];

async function open(...names: string[]) {
  const navigator = createNavigationContainerRef<Record<string, object | undefined>>();
  const Stack = createStackNavigator<Record<string, object | undefined>>();
  const routes = names.map((name) => ({ name, params: name === 'Payment' ? ORDER : undefined }));
  await act(async () => {
    render(
      <SafeAreaProvider initialMetrics={METRICS}>
        <AppearanceProvider>
          <NavigationContainer ref={navigator} initialState={{ index: names.length - 1, routes }}>
            <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
              <Stack.Screen name="Payment" component={Payment} />
              {OTHERS.map((name) => (
                <Stack.Screen key={name} name={name}>
                  {() => null}
                </Stack.Screen>
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </AppearanceProvider>
      </SafeAreaProvider>,
    );
  });
  NavigationService.setTopLevelNavigator(navigator as never);
  return () => navigator.getRootState()?.routes.map(({ name }) => name);
}

const endOn = (address: string) => page.onServicePage?.(address);

test.each([
  ['is paid', () => endOn('/buy/success'), ['PaymentSuccess'], ['paid']],
  ['is refused', () => endOn('/buy/failure-rent'), ['PaymentFailure'], ['refused']],
  ['is pending', () => endOn('/buy/pending'), ['PaymentPending'], []],
  ['is given up', () => endOn('/buy?afterPurchaseBack=true'), [], []],
  // In a new page, what has just been paid could be paid again.
  ['is lost with its page, which the phone ended', () => page.onRestart?.(), [], []],
])('what was opened above a payment stays in front when it %s', async (_, end, result, told) => {
  jest.mocked(showOrderToast).mockClear();
  const getRoutes = await open('Tabs', 'Payment', 'Artwork');
  expect(isAnyPageHeld()).toBe(true);
  act(() => void end());
  expect(getRoutes()).toEqual(['Tabs', ...result, 'Artwork']);
  expect(isAnyPageHeld()).toBe(false);
  expect(jest.mocked(showOrderToast).mock.calls.map(([, outcome]) => outcome)).toEqual(told);
});

test('in front, the page of the result tells alone', async () => {
  jest.mocked(showOrderToast).mockClear();
  const getRoutes = await open('Tabs', 'Payment');
  act(() => endOn('/buy/success'));
  expect(getRoutes()).toEqual(['Tabs', 'PaymentSuccess']);
  expect(showOrderToast).not.toHaveBeenCalled();
});
