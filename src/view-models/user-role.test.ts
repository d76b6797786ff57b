/*
 * Checks how a member's titles, organisation type and country become a short label, including
 * unknown values.
 */
import { getRoleAndCountry, getUserRole } from './user-role';

// Only the first title counts, so ['4', '1'] reads "Art Fan"; an unknown type or title gives
// undefined.
test.each([
  [undefined, undefined, undefined, undefined],
  [undefined, undefined, [], undefined],
  [undefined, undefined, ['4', '1'], 'Art Fan'],
  ['GA', undefined, ['5'], 'Gallery'],
  ['OT', 'Moving gallery', ['5'], 'Moving gallery'],
  ['XX', undefined, ['5'], undefined],
  [undefined, undefined, ['9'], undefined],
])('the role of an organisation %p (%p) with titles %p is %p', (type, other, titles, role) => {
  expect(getUserRole(type, other, titles)).toBe(role);
});

test('role and country stand together, or each alone', () => {
  expect(getRoleAndCountry({ titles: ['1'], country: 'United States' })).toBe('Artist (US)');
  expect(getRoleAndCountry({ titles: ['1'] })).toBe('Artist');
  // An unknown country keeps its stored text, and the absent role leaves no leading space.
  expect(getRoleAndCountry({ country: 'Atlantis' })).toBe('(Atlantis)');
});
