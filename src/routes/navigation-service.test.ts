import { NavigationService, type Navigator } from './navigation-service';

const dispatch = jest.fn();
const navigator = { dispatch } as unknown as Navigator;
const sent = () => dispatch.mock.calls.map(([{ type, payload }]) => [type, payload.name, payload.params]);

beforeEach(() => {
  jest.useFakeTimers();
  dispatch.mockClear();
});

test('a push soon after another opens nothing, whatever its route', () => {
  NavigationService.setTopLevelNavigator(null);
  NavigationService.push('Artwork');
  expect(NavigationService.getCurrentRoute()).toBeUndefined();

  NavigationService.setTopLevelNavigator(navigator);
  NavigationService.push('Artwork', { index: 1 });
  jest.advanceTimersByTime(200);
  NavigationService.push('Member');
  NavigationService.pushForce('Catalog');
  jest.advanceTimersByTime(300);
  NavigationService.push('Devozor');
  NavigationService.endPushGuard();
  NavigationService.push('Search');
  expect(sent()).toEqual([
    ['PUSH', 'Artwork', { index: 1 }],
    ['PUSH', 'Catalog', undefined],
    ['PUSH', 'Devozor', undefined],
    ['PUSH', 'Search', undefined],
  ]);
});

test('pages that a link opens know their origin', () => {
  NavigationService.setTopLevelNavigator(navigator);
  NavigationService.navigateWithDeeplink('Landing');
  NavigationService.pushWithDeeplink('Artwork', { index: 1, origin: 'Home' });
  expect(sent()).toEqual([
    ['NAVIGATE', 'Landing', { fromDeeplink: true, origin: 'DEEPLINK' }],
    ['PUSH', 'Artwork', { index: 1, fromDeeplink: true, origin: 'Deeplink - Artwork' }],
  ]);
});

test('remembers the last ten screens', () => {
  for (let count = 1; count <= 11; count += 1) NavigationService.recordNavigationVisitedScreen(`${count}`);
  expect(NavigationService.getLastVisitedScreens()).toEqual('2 3 4 5 6 7 8 9 10 11'.split(' '));
});
