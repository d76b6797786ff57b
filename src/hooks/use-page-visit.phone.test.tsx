import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { NavigationService } from '@/routes/navigation-service';

import { usePageVisit } from './use-page-visit';

const logLeaving = jest.fn();
const Stack = createStackNavigator<Record<string, undefined>>();
const Home = () => null;
function Artwork() {
  usePageVisit({ logView: () => logLeaving, leaveEvent: 'Leave Artwork Info Page' });
  return null;
}
const Collect = () => (
  <Stack.Navigator>
    <Stack.Screen name="Artwork" component={Artwork} />
  </Stack.Navigator>
);

test.each(['Artwork', 'Collect'])(
  'whoever closes %s goes back, though it slides away before it unmounts',
  async (name) => {
    jest.useFakeTimers();
    logLeaving.mockClear();
    const navigator = createNavigationContainerRef<Record<string, undefined>>();
    let app!: ReactTestRenderer;
    await act(async () => {
      app = create(
        <NavigationContainer ref={navigator}>
          <Stack.Navigator>
            <Stack.Screen name="Home" component={Home} />
            <Stack.Screen name="Artwork" component={Artwork} />
            <Stack.Screen name="Collect" component={Collect} />
          </Stack.Navigator>
        </NavigationContainer>,
      );
    });
    NavigationService.setTopLevelNavigator(navigator as never);
    const originsAfter = async (move: () => void) => {
      await act(async () => move());
      await act(async () => jest.advanceTimersByTime(10));
      return logLeaving.mock.calls.map(([, { Origin }]) => Origin);
    };

    await originsAfter(() => navigator.dispatch(StackActions.push(name)));
    expect(await originsAfter(() => navigator.dispatch(StackActions.push('Home')))).toEqual(['Discover Tab']);
    await originsAfter(navigator.goBack);
    expect(await originsAfter(navigator.goBack)).toEqual(['Discover Tab', 'Back']);
    await act(async () => app.unmount());
  },
);
