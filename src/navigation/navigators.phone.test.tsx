/*
 * Runs a stack built by `componentFor` in the phone renderer and checks how its screens lie on one
 * another. `show` replaces the whole navigation state, lets the transition finish, and reads how
 * attached each screen is. The same expectations serve iOS and Android, apart from the screen just
 * below the top.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { Platform, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { componentFor } from './navigators';

jest.mock('./screens', () => jest.requireActual('./test-screens'));

// The phone's own animations never run here; those in JavaScript do.
const animations = jest.requireActual('react-native/src/private/animated/NativeAnimatedHelper').default;
animations.shouldUseNativeDriver = () => false;

/**
 * The top inset mustn't be zero: a modal shown as a card would begin below it, and that gap is
 * what `show` looks for.
 */
const insets = { top: 47, right: 0, bottom: 34, left: 0 };
const Stack = componentFor({
  kind: 'stack',
  modal: ['Artwork'],
  routes: { Home: 'Home', Artwork: 'Artwork', Member: 'Member' },
});

it('modals fill the whole screen, also below other screens', async () => {
  jest.useFakeTimers();
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  let app!: ReactTestRenderer;
  await act(async () => {
    app = create(
      <SafeAreaInsetsContext value={insets}>
        <NavigationContainer ref={navigation}>
          <Stack />
        </NavigationContainer>
      </SafeAreaInsetsContext>,
    );
  });

  /** How attached each screen is once it has come to rest: 0 isn't, 2 is on top. */
  const show = async (...names: string[]) => {
    // The position in the key tells two Artwork routes apart. It also gives Home the same key in
    // each call, so it counts as the same screen throughout.
    const routes = names.map((name, index) => ({ name, key: `${index} ${name}` }));
    await act(async () => navigation.resetRoot({ index: routes.length - 1, routes }));
    await act(async () => jest.advanceTimersByTime(800));
    const styles = app.root
      .findAllByType('View' as never)
      .map(({ props }) => StyleSheet.flatten(props.style));
    // A top margin on any view would mean that a modal has become a card again.
    expect(styles.filter((style) => style?.marginTop)).toEqual([]);
    return app.root.findAllByType('RNSScreen' as never).map(({ props }) => props.activityState);
  };
  // Only on iOS does the stack's second route ask to keep the screen before it attached. There,
  // the one directly below the top stays at 1 in each case; elsewhere it drops to 0.
  const below = Platform.OS === 'ios' ? 1 : 0;
  expect(await show('Home', 'Artwork')).toEqual([below, 2]);
  expect(await show('Home', 'Artwork', 'Artwork')).toEqual([0, below, 2]);
  expect(await show('Home', 'Artwork', 'Member')).toEqual([0, below, 2]);
  // Going back to two screens must attach Home again after it was detached under three.
  expect(await show('Home', 'Artwork')).toEqual([below, 2]);
  await act(async () => app.unmount());
});
