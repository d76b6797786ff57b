/*
 * Runs the deletion of a playlist against the real store and a real stack navigator, with a fake
 * service and a mocked alert. The test presses the alert's delete button twice: first while the
 * service gives no reply, which must change nothing, then with a success, which must clear the
 * store and the navigation history. Both rounds share the same store and navigator, so the second
 * relies on the first having left them intact.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';

import { fakeService } from '@/api/testing/fake-service';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import { setArtcasts, subscribeToArtcast } from '@/store/my-area';
import { store } from '@/store/store';
import { createChannel } from '@/view-models/testing/records';

import { askToDeleteChannel } from './delete-channel';

jest.mock('@/platform/system-alert');

const Stack = createStackNavigator<ParamListBase>();

test('nothing leads back to a deleted playlist, and what is open above it stays', async () => {
  const playlist = createChannel({ id: 5, type: 'AC' });
  const page = (id: number) => ({ name: 'Devozor', params: { data: { id } } });
  // Playlist 5 occurs twice below the open Artwork page, with playlist 6 between, so closing only
  // one copy or everything above it would fail.
  const routes = [{ name: 'MyPlaylists' }, page(5), page(6), page(5), { name: 'Artwork' }];
  const navigator = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={navigator} initialState={{ index: 4, routes }}>
      <Stack.Navigator>
        {['MyPlaylists', 'Devozor', 'Artwork'].map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  NavigationService.setTopLevelNavigator(navigator.current);
  store.dispatch(setArtcasts([playlist]));
  // The playlist is now in both lists, so a success has to remove it from each and lower the
  // subscription counter from 1 to 0.
  store.dispatch(subscribeToArtcast(playlist));
  const service = fakeService();
  const confirm = async () => {
    askToDeleteChannel(playlist);
    const [, , buttons] = jest.mocked(systemAlert).mock.lastCall!;
    // Button 0 cancels and button 1 deletes. The handler doesn't return its promise, so the async
    // `act` lets the work it started finish.
    await act(async () => buttons?.[1].onPress?.());
  };

  service.answer('no reply');
  await confirm();
  expect(navigator.getRootState()?.routes).toHaveLength(5);
  expect(store.getState().myArea.artcasts).toHaveLength(1);

  service.answer({ json: { message: { type: 'success', text: 'Deleted' } } });
  await confirm();
  expect(navigator.getRootState()?.routes.map(({ name, params }) => [name, params])).toEqual([
    ['MyPlaylists', undefined],
    ['Devozor', { data: { id: 6 } }],
    ['Artwork', undefined],
  ]);
  const { myArea, contentCounters } = store.getState();
  expect([...myArea.artcasts, ...myArea.subscribedArtcasts]).toEqual([]);
  expect(contentCounters.subscribedArtcastsCounter).toBe(0);
});
