/**
 * Phone numbers as typed and as the service stores them (calling code and national number, digits only). The
 * numbering plans of all countries are large, so they load with the first phone field.
 */
import type { CountryCode, PhoneNumber } from 'libphonenumber-js/min';

import { countryCodesObjects, userCountryCode } from './countries';
import { toDigits } from './typed-numbers';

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
  /** Parses an international number, with or without its "+"; undefined when it is invalid. */
  parse: (number: string) => PhoneParts | undefined;
  /**
   * Parses a number as dialled in a country: "07700 900123" gives "7700900123". The result has another
   * country if the number is a foreign one.
   */
  readDialled: (number: string, country: PhoneCountry) => PhoneParts;
}

/** Countries that the service's list lacks, but that have numbers. */
const FURTHER_NAMES = [
  { code: 'AC', name: 'Ascension Island' },
  { code: 'TA', name: 'Tristan da Cunha' },
  { code: 'XK', name: 'Kosovo' },
];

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
  const takeApart = (parsed: PhoneNumber | undefined): PhoneParts | undefined => {
    if (!parsed) return undefined;
    const callingCode: string = parsed.countryCallingCode;
    const country =
      find(parsed.country ?? (callingCode === '1' ? 'US' : undefined)) ??
      all.find((candidate) => candidate.callingCode === callingCode);
    return country && { country, nationalNumber: parsed.nationalNumber };
  };

  return {
    ownCountry,
    countries: [
      ownCountry,
      ...all.filter((country) => country !== ownCountry).sort((a, b) => (a.name < b.name ? -1 : 1)),
    ],
    parse: (number) => takeApart(parsePhoneNumberFromString(`+${toDigits(number)}`)),
    readDialled: (number, country) => {
      const parsed = parsePhoneNumberFromString(number, country.code as CountryCode);
      const parts = parsed?.isPossible() ? takeApart(parsed) : undefined;
      if (!parts) return { country, nationalNumber: toDigits(number) };
      // Several countries share a calling code: keep the chosen one.
      return parts.country.callingCode === country.callingCode ? { ...parts, country } : parts;
    },
  };
}
