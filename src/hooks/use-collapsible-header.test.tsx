import { act, fireEvent, render, screen } from '@testing-library/react';
import Animated from 'react-native-reanimated';

import { NavigationService } from '@/routes/navigation-service';

import { useCollapsibleHeader } from './use-collapsible-header';

jest.useFakeTimers();
const currentRoute = jest.spyOn(NavigationService, 'getCurrentRoute');
const addListener = jest.fn((_event: 'state', _tell: () => void) => () => {});
jest
  .spyOn(NavigationService, 'getNavigator')
  .mockReturnValue({ addListener } as unknown as ReturnType<typeof NavigationService.getNavigator>);

const HEIGHT = 100;
const TABS = ['MyAreaAll', 'MyAreaArt'];

function Screen({ ownTabs }: { ownTabs?: string[] }) {
  const { scrollHandler, animatedHeaderStyles } = useCollapsibleHeader(HEIGHT, 0, ownTabs);
  return (
    <>
      <Animated.View testID="header" style={animatedHeaderStyles} />
      <Animated.ScrollView testID="list" onScroll={scrollHandler} />
    </>
  );
}

const wait = () => act(() => jest.advanceTimersByTime(1000));
const place = () => screen.getByTestId('header').style.transform;

function open(routeName: string) {
  currentRoute.mockReturnValue({ key: `${routeName}-1`, routeName, params: {} });
  addListener.mock.lastCall?.[1]();
  wait();
}

test.each([
  ['every other screen', undefined, ['translateY(-1px)', 'translateY(-1px)', 'translateY(-1px)']],
  ['a change of its own tab only', TABS, ['translateY(-100px)', 'translateY(-100px)', 'translateY(0px)']],
])('a header that has slid away comes back with %s', (_when, ownTabs, places) => {
  open('MyAreaAll');
  render(<Screen ownTabs={ownTabs} />);
  const list = screen.getByTestId('list');
  Object.defineProperties(list, { scrollHeight: { value: 5000 }, scrollTop: { value: 1000 } });
  fireEvent.scroll(list);
  wait();
  expect(place()).toBe('translateY(-100px)');

  const seen = ['Devozor', 'MyAreaAll', 'MyAreaArt'].map((route) => {
    open(route);
    return place();
  });
  expect(seen).toEqual(places);
});
