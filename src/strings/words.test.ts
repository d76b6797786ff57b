import { containString, cutTo, listed, signed, toHashtag, toSigns } from './words';

test('what is missing leaves no sign behind', () => {
  expect([listed('Night Garden', ''), listed(undefined, 'Ada')]).toEqual(['Night Garden', 'Ada']);
  expect([signed('Artwork', ''), signed('', 'Ada')]).toEqual(['Artwork', 'by Ada']);
  expect(['light', '#light'].map(toHashtag)).toEqual(['#light', '#light']);
});

test.each([
  ['İstanbul', 'istanbul'],
  ['ISPARTA', 'ısparta'],
  ['Θάλασσα', 'ΘΑΛΑΣ'],
  ['ΑΘΗΝΑΣ', 'Αθήνας'],
  ['STRAẞE', 'straße'],
  ['Straße', 'STRASSE'],
  ["Cote D'Ivoire", 'd’iv'],
  ["Cote D'Ivoire", 'div'],
  // iPhones begin a word with the other curly one.
  ["'s-Hertogenbosch", '‘s'],
  // As a Mac writes the names of files.
  ['ガラス'.normalize('NFD'), 'ガラス'],
  ['김치'.normalize('NFD'), '김치'],
  ['Japan', 'japan '],
  ['Chad', ''],
])('%j contains %j', (text, part) => {
  expect(containString(text, part)).toBe(true);
  expect(containString('Ocean', `${part}x`)).toBe(false);
});

test.each(["'", '’', '‘', '´', ' ’ '])('%j alone is not in every name', (sign) => {
  expect(containString('New Zealand', sign)).toBe(false);
});

test('a cut text keeps its emojis whole', () => {
  expect(toSigns('a👩‍🎨é')).toEqual(['a', '👩‍🎨', 'é']);
  expect([cutTo('ab🌊', 3), cutTo('ab🌊', 4)]).toEqual(['ab', 'ab🌊']);
});
