/**
 * Phone numbers as people write them and as the service stores them: the calling code and the national
 * number, digits only. The number plans of the world are large, so they load with the first phone field.
 */
import type { CountryCode } from 'libphonenumber-js/min';

import { countryCodesObjects, userCountryCode } from './countries';

const loadPlans = () => import('libphonenumber-js/min');

export interface PhoneCountry {
  code: string;
  name: string;
  callingCode: string;
}

export interface PhoneParts {
  country: PhoneCountry;
  nationalNumber: string;
}

export interface PhonePlans {
  /** By name, the person's own country first. */
  countries: PhoneCountry[];
  ownCountry: PhoneCountry;
  /** Takes an international number apart, with or without its "+"; nothing when it is none. */
  parse: (number: string) => PhoneParts | undefined;
  /** What of a number as people dial it at home follows the calling code: "07700 900123" gives "7700900123". */
  toNationalNumber: (number: string, country: PhoneCountry) => string;
}

/** Countries that the service's list lacks, but that have numbers. */
const FURTHER_NAMES = [
  { code: 'AC', name: 'Ascension Island' },
  { code: 'TA', name: 'Tristan da Cunha' },
  { code: 'XK', name: 'Kosovo' },
];

export const toDigits = (text: string) => text.replace(/\D/g, '');

/** The form that the service stores; empty without a number. */
export const toStoredPhone = (callingCode: string, nationalNumber: string) =>
  nationalNumber ? toDigits(callingCode + nationalNumber) : '';

export async function loadPhonePlans(): Promise<PhonePlans> {
  const { getCountries, getCountryCallingCode, parsePhoneNumberFromString } = await loadPlans();

  const names = new Map([...countryCodesObjects, ...FURTHER_NAMES].map(({ code, name }) => [code, name]));
  const all = getCountries().map((code) => ({
    code,
    name: names.get(code) ?? code,
    callingCode: getCountryCallingCode(code),
  }));
  const find = (code: string | null | undefined) => all.find((country) => country.code === code);
  const ownCountry = find(userCountryCode) ?? find('US')!;

  return {
    ownCountry,
    countries: [
      ownCountry,
      ...all.filter((country) => country !== ownCountry).sort((a, b) => (a.name < b.name ? -1 : 1)),
    ],
    parse: (number) => {
      const parsed = parsePhoneNumberFromString(`+${toDigits(number)}`);
      if (!parsed) return undefined;
      const callingCode: string = parsed.countryCallingCode;
      const country =
        find(parsed.country ?? (callingCode === '1' ? 'US' : undefined)) ??
        all.find((candidate) => candidate.callingCode === callingCode);
      return country && { country, nationalNumber: parsed.nationalNumber };
    },
    toNationalNumber: (number, country) => {
      const parsed = parsePhoneNumberFromString(number, country.code as CountryCode);
      return parsed?.isPossible() ? parsed.nationalNumber : toDigits(number);
    },
  };
}
