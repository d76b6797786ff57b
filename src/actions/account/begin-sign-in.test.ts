/*
 * Checks whether the place returned by beginSignIn is still valid after the navigator's routes
 * change while a sign-in runs.
 */
import { NavigationService, type Navigator } from '@/routes/navigation-service';

import { beginSignIn } from './begin-sign-in';

const page = (name: string, params = {}) => ({ key: name, name, params });

function show(...routes: ReturnType<typeof page>[]) {
  // The last route given is the current one: show(login, linked) has index 1, so the linked page
  // lies above the login.
  const read = () => ({ key: 'area', index: routes.length - 1, routes });
  NavigationService.setTopLevelNavigator({ getState: read, getRootState: read } as unknown as Navigator);
}

const login = page('Login');
const linked = page('Artwork', { fromDeeplink: true });

test.each([
  ['a link opens a page above the login', [login, linked], true],
  ['the person goes on from the login', [login, page('ForgotPass')], false],
  ['the person leaves the login, and then a link opens a page', [page('Landing'), linked], false],
])('%s while a sign-in runs', (_, after, isValid) => {
  show(login);
  const here = beginSignIn();
  show(...after);
  expect(Boolean(here())).toBe(isValid);
});
