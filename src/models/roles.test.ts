/*
 * Checks the role and title predicates against the forms a code can arrive in, and the context
 * names for uniqueness. The predicates compare after Number(), so 1 and '1' match, while undefined
 * and 'admin' become NaN and null and '' become 0, which equal no code.
 */
import { APP_CONTEXTS, isPlaylistContext } from './app-contexts';
import { isAdmin, isBusinessOrganization, isPortfolioAvailable, isPrivateUser } from './roles';

test('roles and titles are known by their number, however the service writes it', () => {
  expect([1, '1', 2, undefined, null, '', 'admin'].map(isAdmin)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
    false,
  ]);
  expect(isPrivateUser(undefined)).toBe(true);
  expect(isPrivateUser('5')).toBe(false);
  expect(isBusinessOrganization('5', 'BS')).toBe(true);
  expect(isBusinessOrganization(5, 'GA')).toBe(false);
  expect(isBusinessOrganization(1, 'BS')).toBe(false);
});

test('contexts differ from each other, and only three of them show playlists', () => {
  // Groups are flattened first, so that a name repeated across two of them makes the Set smaller
  // than the list.
  const contexts = Object.values(APP_CONTEXTS).flatMap((area) =>
    typeof area === 'string' ? [area] : Object.values<string>(area),
  );
  expect(new Set(contexts).size).toBe(contexts.length);
  expect(contexts.filter(isPlaylistContext)).toEqual([
    'MY_AREA_PLAYLISTS',
    'USER_ABOUT_PLAYLISTS',
    'USER_PLAYLISTS',
  ]);
});

// A missing organization type isn't 'BS', so ['5'] still has a portfolio.
test('artists and organisations other than businesses have a portfolio', () => {
  expect([[1], [5, 'GA'], ['5']].map(([title, type]) => isPortfolioAvailable(title, type as string))).toEqual(
    Array(3).fill(true),
  );
  expect(
    [[5, 'BS'], [2], ['3'], [4], []].map(([title, type]) => isPortfolioAvailable(title, type as string)),
  ).toEqual(Array(5).fill(false));
});
