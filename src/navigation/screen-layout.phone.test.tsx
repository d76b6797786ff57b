import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
// eslint-disable-next-line no-restricted-imports -- what `Picture` draws
import { Image } from 'expo-image';
import { Text } from 'react-native';
import { act, create } from 'react-test-renderer';

import { Film } from '@/components/basics/film';
import { Picture } from '@/components/basics/picture';
import { Video } from '@/platform/video';
import { NavigationService } from '@/routes/navigation-service';

import { PlayerCover } from './player-cover';
import { layoutOf } from './screen-layout';

const Tabs = createBottomTabNavigator();
const Home = () => <Text>Home</Text>;

it('screen readers pass over what lies below the open player', async () => {
  const tree = (isCovered: boolean) => (
    <PlayerCover value={{ isCovered, setIsCovered: jest.fn() }}>
      <NavigationContainer>
        <Tabs.Navigator tabBar={() => null}>
          <Tabs.Screen name="Home" component={Home} layout={layoutOf('Home')} />
        </Tabs.Navigator>
      </NavigationContainer>
    </PlayerCover>
  );
  let app!: ReturnType<typeof create>;
  await act(async () => {
    app = create(tree(false));
  });
  const isHidden = () => app.root.findByProps({ role: 'main' }).props['aria-hidden'];
  expect(isHidden()).toBe(false);

  await act(async () => app.update(tree(true)));
  expect(isHidden()).toBe(true);
  await act(async () => app.unmount());
});

const Stack = createStackNavigator<Record<string, object | undefined>>();
const Work = () => (
  <>
    <Picture source="work.jpg" />
    <Film uri="work.mp4" />
  </>
);

it('pages far below the shown one go without pictures and films until people come back', async () => {
  const navigator = createNavigationContainerRef<Record<string, object | undefined>>();
  let app!: ReturnType<typeof create>;
  await act(async () => {
    app = create(
      <NavigationContainer ref={navigator}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="Work" component={Work} layout={layoutOf('Artwork')} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
  });
  const media = () =>
    app.root
      .findAllByType(Work)
      .map((page) => page.findAllByType(Video).length + page.findAllByType(Image).length);
  for (let depth = 0; depth < 5; depth++)
    await act(async () => navigator.dispatch(StackActions.push('Work')));
  expect(media()).toEqual([2, 0, 0, 2, 2, 2]);
  await act(async () => navigator.dispatch(StackActions.pop()));
  expect(media()).toEqual([2, 0, 2, 2, 2]);
  await act(async () => app.unmount());
});

it('a closed screen keeps late taps from its buttons while it slides away', async () => {
  const navigator = createNavigationContainerRef<Record<string, object | undefined>>();
  let app!: ReturnType<typeof create>;
  await act(async () => {
    app = create(
      <NavigationContainer ref={navigator}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Home} layout={layoutOf('Home')} />
          <Stack.Screen name="Work" component={Home} layout={layoutOf('Artwork')} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
  });
  NavigationService.setTopLevelNavigator(navigator as never);
  const keepTaps = () =>
    app.root
      .findAll(({ type, props }) => String(type) === 'View' && props.role === 'main')
      .map(({ props }) => props.onStartShouldSetResponderCapture());
  await act(async () => navigator.dispatch(StackActions.push('Work')));
  expect(keepTaps()).toEqual([false, false]);
  await act(async () => {
    navigator.goBack();
    // The second tap can come before the first has drawn anything.
    expect(keepTaps()).toEqual([false, true]);
  });
  await act(async () => app.unmount());
});
