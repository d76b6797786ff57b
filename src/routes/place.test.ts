import { NavigationService, type Navigator } from './navigation-service';
import { fromPage, isInAuthArea, rememberFlow, rememberPlace, watchCover } from './place';

/** Names are also keys. Each route contains the next one; the last one is visible. */
function show(...path: string[]) {
  const state = path.reduceRight<object | undefined>(
    (inner, key) => ({
      index: 1,
      routes: [
        { key: 'below', name: 'below' },
        { key, name: key, state: inner },
      ],
    }),
    undefined,
  );
  const read = () => state;
  NavigationService.setTopLevelNavigator({ getState: read, getRootState: read } as unknown as Navigator);
}

test.each<[string, string[], string[], page: boolean, flow: boolean]>([
  ['stayed', ['Main', 'Form'], ['Main', 'Form'], true, true],
  ['opened something within the page', ['Main', 'Form'], ['Main', 'Form', 'Tab'], true, true],
  ['went on within the flow', ['Main', 'Form'], ['Main', 'Ticks'], false, true],
  ['left', ['Main', 'Form'], ['Landing'], false, false],
])('who has %s', (_, before, after, isOnPage, isInFlow) => {
  show(...before);
  const here = rememberPlace();
  const inFlow = rememberFlow();
  show(...after);
  expect([here(), inFlow()]).toEqual([isOnPage, isInFlow].map((is) => (is ? NavigationService : undefined)));
});

test('a page of a pager is left by a swipe, too', () => {
  show('Main', 'Pager');
  let shown = 1;
  const here = rememberPlace(() => shown === 1);
  expect(here()).toBe(NavigationService);
  shown = 2;
  expect(here()).toBeUndefined();
});

test('what unfolds over the page covers it; folding it again leads back', () => {
  show('Tabs', 'Page');
  let isOpen = false;
  watchCover(() => isOpen);
  const here = rememberPlace();
  isOpen = true;
  const inPlayer = rememberPlace();
  const onPage = fromPage('Page');
  expect([here(), inPlayer(), onPage]).toEqual([undefined, NavigationService, undefined]);
  isOpen = false;
  expect([here(), inPlayer()]).toEqual([NavigationService, NavigationService]);

  // Pages outside the tabs lie above the player.
  isOpen = true;
  show('Remote', 'Page');
  expect(fromPage('Page')).toBe(NavigationService);
});

test('the form for a new password is no step of a sign-up', () => {
  show('AuthStack', 'Questionnaire');
  expect(isInAuthArea()).toBe(true);
  show('AuthStack', 'UpdatePass');
  expect(isInAuthArea()).toBe(false);
});
