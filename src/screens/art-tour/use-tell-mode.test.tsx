/*
 * Runs the hook in a real stack navigator with the app's store, and checks the stored mode while
 * two tours are opened and closed again. The navigator is registered with `NavigationService`,
 * since the hook asks that service for the current route when a tour unmounts.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';

import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';

import { useTellMode } from './use-tell-mode';

const Stack = createStackNavigator<{ Home: undefined; ArtTour: { isFill: boolean } }>();

/**
 * Its text lets the test count how many tours are still mounted.
 */
function Tour({ route }: { route: { params: { isFill: boolean } } }) {
  useTellMode(route.params.isFill);
  return <>Tour</>;
}

const isFullscreen = () => store.getState().artTour.fullscreen;

test('the store knows the mode of the tour in front, also when tours lie above each other', async () => {
  const { queryAllByText } = render(
    <Provider store={store}>
      <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="ArtTour" component={Tour} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const move = (action: ReturnType<typeof StackActions.pop | typeof StackActions.push>) =>
    act(async () => NavigationService.getNavigator()?.dispatch(action));
  await move(StackActions.push('ArtTour', { isFill: false }));
  expect(isFullscreen()).toBe(false);
  await move(StackActions.push('ArtTour', { isFill: false }));
  expect(isFullscreen()).toBe(false);
  await move(StackActions.pop());
  // The popped tour can stay mounted for a while. The hook's cleanup runs at its unmount, so
  // checking earlier could miss a wrong reset to true.
  await waitFor(() => expect(queryAllByText('Tour')).toHaveLength(1));
  expect(isFullscreen()).toBe(false);
  await move(StackActions.pop());
  // With Home in front, the last tour's cleanup sets the mode back to true.
  await waitFor(() => expect(isFullscreen()).toBe(true));
});
