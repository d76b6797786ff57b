/*
 * Tests how findUpdate judges a release by the scripts in the fetched page, with the document's
 * head and fetch replaced by fixtures.
 */
import { findUpdate } from '.';

const scripts = (...names: string[]) =>
  names.map((name) => `<script src="/js/${name}.js" defer></script>`).join('');

test.each([
  ['the same release', scripts('shared-1', 'main-1'), 200, false],
  ['a newer release', scripts('shared-1', 'main-2'), 200, true],
  ['an error with scripts of its own', scripts('error'), 404, false],
  ['a page without scripts', 'We are soon back', 200, false],
])('an update is found when the host answers with %s', async (_, page, status, isNewer) => {
  // shared-1 and main-1 count as running, so main-2 is the one name that signals an update. The
  // 404's text is never read, and a page without scripts has no unknown name.
  document.head.innerHTML = scripts('shared-1', 'main-1');
  globalThis.fetch = async () => ({ ok: status < 400, text: async () => page }) as Response;
  expect(Boolean(await findUpdate())).toBe(isNewer);
});

test('no update is found offline', async () => {
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  expect(await findUpdate()).toBeUndefined();
});
