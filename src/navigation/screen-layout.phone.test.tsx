import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { Text } from 'react-native';
import { act, create } from 'react-test-renderer';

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
