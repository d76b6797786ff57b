/*
 * Checks the sign-up draft: when it is complete for each kind of member, what a social account
 * fills in, and which fields reach the request. The tables hold small changes that are laid over
 * one complete draft, so each row tests a single rule.
 */
import {
  type AccountDraft,
  isComplete,
  type MemberKind,
  startDraft,
  toNewUser,
  toUrlName,
} from './account-draft';

/**
 * Valid by default, even when empty; the rows therefore show that an empty required text fails
 * regardless of its flag.
 */
const entry = (text: string, isValid = true) => ({ text, isValid });

/**
 * Complete for all four kinds, as it must be for a failing row to be due to its own change.
 */
const DRAFT: AccountDraft = {
  ...startDraft({ email: 'jane@example.org', country: 'France' }),
  firstName: entry('Jane'),
  lastName: entry('Doe'),
  organizationName: entry('Hall'),
  url: entry('jane-doe'),
  city: entry('Lyon'),
  orgType: 'GA',
};

/**
 * The fields emptied here are ones the kind doesn't require. A taken username matters to artists
 * only, so the curator passes with one.
 */
const NOTHING_MISSING: [MemberKind, Partial<AccountDraft>][] = [
  ['private', { url: entry(''), city: entry(''), organizationName: entry('') }],
  ['private', { country: 'United States', state: 'NY' }],
  ['artist', { username: entry('') }],
  ['artist', { username: entry('jane') }],
  ['curator', { username: entry('taken', false) }],
  ['organization', { firstName: entry(''), contactEmail: '' }],
  ['organization', { orgType: 'OT', otherOrgType: entry('Train') }],
];

/**
 * The type OT fails because the base draft leaves its description empty. An empty contact e-mail
 * is fine, but a malformed one is not.
 */
const SOMETHING_MISSING: [MemberKind, Partial<AccountDraft>][] = [
  ['private', { firstName: entry('') }],
  ['private', { email: entry('jane@example.or', false) }],
  ['private', { country: '' }],
  ['private', { country: 'United States' }],
  ['artist', { username: entry('taken', false) }],
  ['artist', { url: entry('jane', false) }],
  ['curator', { city: entry('') }],
  ['organization', { organizationName: entry('') }],
  ['organization', { orgType: null }],
  ['organization', { orgType: 'OT' }],
  ['organization', { contactEmail: 'jane@' }],
];

test.each(NOTHING_MISSING)('complete: %s with %j', (kind, changes) => {
  expect(isComplete(kind, { ...DRAFT, ...changes })).toBe(true);
});

test.each(SOMETHING_MISSING)('incomplete: %s with %j', (kind, changes) => {
  expect(isComplete(kind, { ...DRAFT, ...changes })).toBe(false);
});

/**
 * Serves as sign-up parameters and again as the part of the record expected to come through
 * unchanged.
 */
const SOCIAL = { provider: 'apple', oid: '7', accessToken: 'proof', password: null } as const;

test('a social account counts with the name it brings, but never names the organisation', () => {
  // The spaces around the first name test that the entry keeps the text as given, while the
  // contact name is trimmed.
  const draft = startDraft({ ...SOCIAL, fname: ' Sky ', lname: 'Rivers', email: 'sky@example.org' });
  expect(draft).toMatchObject({
    firstName: entry(' Sky '),
    organizationName: entry('', false),
    contactName: 'Sky Rivers',
    contactEmail: 'sky@example.org',
  });
});

test('a record holds what its form shows and nothing else', () => {
  // The state must vanish because the country is France, and the empty username must become null.
  const artist = toNewUser('artist', { ...DRAFT, state: 'NY' }, { title: '1', password: 'orvo1234' });
  expect(artist).toEqual({
    titles: ['1'],
    first_name: 'Jane',
    last_name: 'Doe',
    email: 'jane@example.org',
    password: 'orvo1234',
    country: 'France',
    city: 'Lyon',
    url: 'jane-doe',
    username: null,
  });

  const organization = toNewUser(
    'organization',
    { ...DRAFT, otherOrgType: entry('Train'), callingCode: '+44', phone: '2079460123' },
    { ...SOCIAL, title: '5' },
  );
  // The organisation's name travels as first_name, and the phone joins "+44" and the number
  // without the plus sign.
  expect(organization).toMatchObject({ ...SOCIAL, first_name: 'Hall', contact_phone: '442079460123' });
  // The description "Train" is left out because the type is GA, not OT.
  expect(organization).not.toHaveProperty('organization_type_other');
  expect(organization).not.toHaveProperty('last_name');
});

test('an address is proposed from a name', () => {
  // Outer spaces are trimmed before the inner ones become hyphens; otherwise the result would
  // begin and end with one.
  expect(toUrlName(' Hall of Light ')).toBe('hall-of-light');
});
