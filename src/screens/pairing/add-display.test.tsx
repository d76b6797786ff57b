import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';

import { pairDisplay } from '@/actions/displays/pair-display';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { AppearanceProvider } from '@/theme/appearance';

import { AddDisplay } from './add-display';

jest.mock('@/actions/displays/pair-display');

const Stack = createStackNavigator<ParamListBase>();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the code of the next display counts while the one before is still being paired', async () => {
  jest.mocked(pairDisplay).mockReturnValue(new Promise(() => {}));
  const navigator = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={store}>
      <AppearanceProvider>
        <NavigationContainer ref={navigator}>
          <Stack.Navigator>
            <Stack.Screen name="AddDisplay" component={AddDisplay} />
          </Stack.Navigator>
        </NavigationContainer>
      </AppearanceProvider>
    </Provider>,
  );
  NavigationService.setTopLevelNavigator(navigator.current);
  for (const deviceId of ['901', '902', '901']) {
    const deviceParams = { deviceId, shortSecret: '1234' };
    act(() => NavigationService.navigateWithDeeplink('AddDisplay', { deviceParams }));
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
  expect(jest.mocked(pairDisplay).mock.calls.map(([{ id }]) => id)).toEqual(['901', '902']);
});
