/*
 * Checks that phone numbers survive the way from stored digits to country and national number and
 * back, and that typed input is reduced to the same form.
 */
import { loadPhonePlans, toStoredPhone } from './phone-number';

test('a stored number comes apart and goes back together', async () => {
  const { parse } = await loadPhonePlans();
  // The Italian number keeps its leading 0, which belongs to the national number there.
  for (const [stored, code, callingCode, nationalNumber] of [
    ['12025550123', 'US', '1', '2025550123'],
    ['442079460123', 'GB', '44', '2079460123'],
    ['390612345678', 'IT', '39', '0612345678'],
  ]) {
    expect(parse(stored)).toMatchObject({ country: { code, callingCode }, nationalNumber });
    expect(toStoredPhone(callingCode, nationalNumber)).toBe(stored);
  }
  expect(['', '12', 'none'].map(parse)).toEqual([undefined, undefined, undefined]);
  expect(toStoredPhone('44', '')).toBe('');
});

test('a number is stored as it is reached from abroad, however a person writes it', async () => {
  const { countries, readDialled } = await loadPhonePlans();
  const britain = countries.find(({ code }) => code === 'GB')!;
  const italy = countries.find(({ code }) => code === 'IT')!;
  // The British 0 is only dialled inside the country, so it is dropped.
  expect(readDialled('(020) 7946-0123', britain).nationalNumber).toBe('2079460123');
  expect(readDialled('06 1234 5678', italy).nationalNumber).toBe('0612345678');
  // Too short to be a possible number: the bare digits stay, with the chosen country.
  expect(readDialled('12-', britain).nationalNumber).toBe('12');
});
