/*
 * Checks the order in which countries are offered, and the lookup between names and codes in both
 * directions.
 */
import { countries, countryCodesArray, countryCodesObjects, orderCountries } from './countries';

test('a person finds their own country first, then the United States', () => {
  expect(countries).toHaveLength(249);
  expect(orderCountries('FR').slice(0, 4)).toEqual([
    'France',
    'United States',
    'Aaland Islands',
    'Afghanistan',
  ]);
  for (const code of ['US', 'CV', 'XX', null]) {
    expect(orderCountries(code)).toHaveLength(249);
    expect(orderCountries(code).slice(0, 2)).toEqual(['United States', 'Aaland Islands']);
  }
});

test('the two names of one code both lead to it, and it leads back to the shorter one', () => {
  // Two rows more than `countries` has, as a code may have two names. `find` returns the first
  // match, so the shorter name must stand first.
  expect(countryCodesObjects).toHaveLength(251);
  expect(countryCodesArray['Vatican City State (Holy See)']).toBe('VA');
  expect(countryCodesObjects.find(({ code }) => code === 'VA')?.name).toBe('Holy See');
});
