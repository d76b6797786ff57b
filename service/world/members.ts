/*
 * Defines what is stored for a member and creates the first accounts. createAccount supplies
 * defaults and empty lists; createMembers calls it for the fixed demo members and then for people
 * and organisations drawn with the seeded generator. The lists of works stay empty here, because
 * furnishMembers fills them once works and channels exist. Other code tells the groups apart by
 * id: demo members have 1 to 6, the generated ones start at 11.
 */
import type { User } from '@/models/member';

import { pictureAddress } from './media-address';
import type { Random } from './random';
import { ABOUTS, COUNTRIES, FIRST_NAMES, LAST_NAMES, ORGANISATIONS } from './vocabulary';

/** A member with all that the service knows of them; the lists hold ids, the newest first. */
export interface Account {
  user: User & { titles: string[] };
  password: string;
  /** Asked for at sign-in when present. */
  secondFactor?: string;
  /** Code in the last mailed password reset link; works once. */
  resetCode?: string;
  /**
   * Ids of works, like the lists from collected to rented; subscriptions holds channel ids,
   * following member ids and themes theme ids.
   */
  favourites: number[];
  subscriptions: number[];
  following: number[];
  themes: number[];
  collected: number[];
  purchased: number[];
  transferred: number[];
  consigned: number[];
  loaned: number[];
  rented: number[];
  credits: { created: string; price: number }[];
  social: { provider: string; oid: string }[];
}

/**
 * The check against keyof Account makes a renamed list fail to compile here, while the names stay
 * literal types. Favourites are not part of it, since liking a work is not holding it.
 */
export const LISTS_OF_HELD_WORKS = [
  'collected',
  'purchased',
  'transferred',
  'consigned',
  'loaned',
  'rented',
] as const satisfies (keyof Account)[];

/** "YYYY-MM-DD HH:MM:SS" in UTC. */
export const toServiceTime = (moment: Date) => moment.toISOString().slice(0, 19).replace('T', ' ');

/**
 * Counts back from the current moment in days of 86,400,000 ms, so these dates move with the clock
 * even though the seed is fixed.
 */
export const daysAgo = (days: number) => toServiceTime(new Date(Date.now() - days * 86_400_000));

/**
 * NFD splits an accented letter into letter and mark, so that the mark can be dropped; apostrophes
 * vanish instead of becoming hyphens. "Zoë d'Arc" becomes "zoe-darc".
 */
export const toSlug = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f’']/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/**
 * Needs only an id and an email. Fields in user replace the defaults, because they are spread
 * last; a key passed with the value undefined replaces its default too.
 */
export function createAccount(user: Partial<User> & Pick<User, 'id' | 'email'>, password: string): Account {
  // Without a display name, the first and last names are joined and a missing one is skipped. The
  // result is split again at its first space, so "The Floating Gallery" would get the first name
  // "The"; organisations therefore pass first_name and last_name themselves.
  const name = user.display_name ?? [user.first_name, user.last_name].filter(Boolean).join(' ');
  // The arrays are made anew on each call, so no two accounts share a list.
  return {
    user: {
      first_name: name.split(' ')[0],
      last_name: name.split(' ').slice(1).join(' '),
      display_name: name,
      url: toSlug(name),
      profile_path: '',
      country: 'Netherlands',
      titles: ['4'],
      role_id: 2,
      about: '',
      visible: true,
      featured: false,
      official_account: false,
      verified: false,
      test_account: false,
      credits_balance: 0,
      created: daysAgo(0),
      restricted: 'A',
      industry: '',
      ...user,
    } as Account['user'],
    password,
    favourites: [],
    subscriptions: [],
    following: [],
    themes: [],
    collected: [],
    purchased: [],
    transferred: [],
    consigned: [],
    loaned: [],
    rented: [],
    credits: [],
    social: [],
  };
}

/** The first demo member can also sign in with any social account of this id. */
export const LINKED_IDENTITY = 'linked-to-demo';

const DEMO_PASSWORD = 'orvo1234';

/** The people to sign in as. The first one has a bit of everything. */
const DEMO_MEMBERS: (Partial<User> & Pick<User, 'id' | 'email'>)[] = [
  {
    id: 1,
    email: 'demo@orvo.test',
    display_name: 'Noa Lindqvist',
    titles: ['1'],
    credits_balance: 240,
    official_account: true,
    verified: true,
    country: 'Sweden',
    city: 'Gothenburg',
    username: 'noa',
    gender: 'female',
    age_range: '25-34',
    contact_phone: '46701740605',
    about: [
      'Collects slow pictures and makes a few. The living room is a cinema.',
      'Born in Kiruna, where the night lasts for weeks and every lamp counts. Studied light design in Gothenburg, and has since hung screens in stairwells, ferries and one sauna.',
      'Works with weather records, long exposures and a great deal of patience. Ask about commissions for places that people pass through.',
    ].join('\n\n'),
    website_link: 'noa-lindqvist.example',
    instagram_link: 'https://social.example/noa.lindqvist',
    behance_link: 'https://portfolio.example/noa-lindqvist',
  },
  {
    id: 2,
    email: 'secure@orvo.test',
    display_name: 'Theo Vidal',
    titles: ['2'],
    credits_balance: 35,
    verified: true,
    country: 'France',
  },
  { id: 3, email: 'new@orvo.test', display_name: 'Mina Falk', titles: ['4'], country: 'Germany' },
  {
    id: 4,
    email: 'admin@orvo.test',
    display_name: 'Orvo Editors',
    url: 'editors',
    titles: ['3'],
    role_id: 1,
    credits_balance: 900,
    verified: true,
    official_account: true,
    featured: true,
    country: 'Israel',
    about: 'We choose what hangs where.',
  },
  {
    id: 5,
    email: 'business@orvo.test',
    display_name: 'Hotel Solberg',
    first_name: 'Hotel Solberg',
    last_name: '',
    titles: ['5'],
    organization_type: 'BS',
    industry: 'hospitality',
    industry_short_name: 'hospitality',
    credits_balance: 120,
    verified: true,
    country: 'Norway',
  },
  {
    id: 6,
    email: 'ferry@orvo.test',
    display_name: 'The Floating Gallery',
    first_name: 'The Floating Gallery',
    last_name: '',
    titles: ['5'],
    organization_type: 'OT',
    organization_type_other: 'Ferry',
    country: 'Denmark',
  },
];

/**
 * The demo members come first and in their written order, which furnishRareLists needs when it
 * takes accounts by position.
 */
export function createMembers(random: Random): Account[] {
  const demo = DEMO_MEMBERS.map((user) => {
    // Member 3 plays the newcomer: no picture here, and furnishMembers leaves the lists empty.
    const profile_path = user.id === 3 ? '' : pictureAddress('members', user.id);
    // The date and picture stand before the spread, so a demo entry can bring its own.
    const account = createAccount({ created: daysAgo(400), profile_path, ...user }, DEMO_PASSWORD);
    if (user.id === 1) {
      account.social = ['google', 'apple', 'facebook'].map((provider) => ({
        provider,
        oid: LINKED_IDENTITY,
      }));
    }
    // Only member 2 gets a second factor, so that both ways of signing in exist.
    return user.id === 2 ? { ...account, secondFactor: '123456' } : account;
  });

  const firstNames = random.some(FIRST_NAMES, 76);
  // Asking for as many as there are returns the whole list in shuffled order.
  const lastNames = random.some(LAST_NAMES, LAST_NAMES.length);
  const people = firstNames.map((firstName, index) => {
    // Starts again at the first last name when there are more people than last names.
    const lastName = lastNames[index % lastNames.length];
    // The first 48 people are artists, with ids 11 to 58. furnishRareMembers uses id 48 as its
    // artist, so that one has to stay in this range.
    const isArtist = index < 48;
    return {
      name: `${firstName} ${lastName}`,
      titles: [isArtist ? '1' : random.pick(['2', '3', '4'])],
      type: undefined,
    };
  });
  const organisations = ORGANISATIONS.map(({ name, type }) => ({ name, titles: ['5'], type }));

  const others = [...people, ...organisations].map(({ name, titles, type }, index) => {
    // Ids 7 to 10 stay free, and tests such as id > 10 pick out the generated members.
    // furnishRareMembers later stores an account under id 100, replacing one that has this number.
    const id = 11 + index;
    // Country, about and created draw random values in the order in which they are written, so
    // moving one of them changes the values that follow. The conditions on index draw nothing: the
    // account at index 12, id 23, is the first without a picture.
    return createAccount(
      {
        id,
        email: `${toSlug(name)}@members.orvo.test`,
        display_name: name,
        ...(type && {
          first_name: name,
          last_name: '',
          organization_type: type,
          website_link: `https://${toSlug(name)}.example`,
        }),
        titles,
        country: random.pick(COUNTRIES),
        about: random.pick(ABOUTS),
        profile_path: index % 13 === 12 ? '' : pictureAddress('members', id),
        featured: index % 4 === 0 || Boolean(type),
        official_account: index % 5 === 0 || Boolean(type),
        verified: true,
        created: daysAgo(random.whole(30, 1500)),
        ...(index % 3 === 0 && { instagram_link: `https://social.example/${toSlug(name)}` }),
      },
      DEMO_PASSWORD,
    );
  });
  return [...demo, ...others];
}
