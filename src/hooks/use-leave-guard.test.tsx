import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';

import { type SystemAlertButton, systemAlert, withdrawAlert } from '@/platform/system-alert';
import { isAnyPageHeld } from '@/routes/held-pages';
import { NavigationService } from '@/routes/navigation-service';

import { useLeaveGuard } from './use-leave-guard';

jest.mock('@/platform/system-alert', () => ({ systemAlert: jest.fn(), withdrawAlert: jest.fn() }));

let guard: ReturnType<typeof useLeaveGuard>;

function openForm(hasChanges: boolean) {
  const navigator = createNavigationContainerRef<Record<string, undefined>>();
  const Stack = createStackNavigator<Record<string, undefined>>();
  function Form() {
    guard = useLeaveGuard(hasChanges);
    return null;
  }
  (systemAlert as jest.Mock).mockReset();
  render(
    <NavigationContainer
      ref={navigator}
      initialState={{ index: 1, routes: [{ name: 'list' }, { name: 'form' }] }}
    >
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="list">{() => null}</Stack.Screen>
        <Stack.Screen name="Landing">{() => null}</Stack.Screen>
        <Stack.Screen name="form" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  NavigationService.setTopLevelNavigator(navigator as never);
  return { navigator, where: () => navigator.getCurrentRoute()?.name };
}

function answer(text: string) {
  const buttons = (systemAlert as jest.Mock).mock.lastCall[2] as SystemAlertButton[];
  act(() => buttons.find((button) => button.text === text)!.onPress?.());
}

test('a changed form closes only when the person says so', () => {
  const { navigator, where } = openForm(true);
  act(() => navigator.goBack());
  answer('Back to Form');
  expect(where()).toBe('form');
  act(() => guard.leave());
  answer('Stay on Page');
  expect(where()).toBe('form');
  expect(isAnyPageHeld()).toBe(true);
  act(() => navigator.dispatch(StackActions.popToTop()));
  answer('Discard & Continue');
  expect(where()).toBe('list');
  expect(isAnyPageHeld()).toBe(false);
  expect(systemAlert).toHaveBeenCalledTimes(3);
});

test('the cross asks once', () => {
  const { where } = openForm(true);
  act(() => guard.leave());
  answer('Leave');
  expect(where()).toBe('list');
  expect(systemAlert).toHaveBeenCalledTimes(1);
});

test('the question goes with a form that closes by itself, and a late answer closes nothing else', () => {
  const { navigator, where } = openForm(true);
  act(() => navigator.dispatch(StackActions.push('form')));
  act(() => guard.leave());
  act(() => guard.withoutAsking(() => navigator.goBack()));
  expect(withdrawAlert).toHaveBeenCalledWith((systemAlert as jest.Mock).mock.lastCall[2]);
  answer('Leave');
  expect(where()).toBe('form');
});

test('nobody is asked about a form without changes, after saving, or once the session has ended', () => {
  const unchanged = openForm(false);
  act(() => unchanged.navigator.goBack());
  expect(unchanged.where()).toBe('list');

  const saved = openForm(true);
  act(() => guard.withoutAsking(() => saved.navigator.goBack()));
  expect(saved.where()).toBe('list');

  const ended = openForm(true);
  act(() => ended.navigator.dispatch({ type: 'NAVIGATE', payload: { name: 'Landing', pop: true } }));
  expect(ended.where()).toBe('Landing');
  expect(systemAlert).not.toHaveBeenCalled();
});
