import { cutTo, listed, signed, toHashtag, toSigns } from './words';

test('what is missing leaves no sign behind', () => {
  expect([listed('Night Garden', ''), listed(undefined, 'Ada')]).toEqual(['Night Garden', 'Ada']);
  expect([signed('Artwork', ''), signed('', 'Ada')]).toEqual(['Artwork', 'by Ada']);
  expect(['light', '#light'].map(toHashtag)).toEqual(['#light', '#light']);
});

test('a cut text keeps its emojis whole', () => {
  expect(toSigns('a👩‍🎨é')).toEqual(['a', '👩‍🎨', 'é']);
  expect([cutTo('ab🌊', 3), cutTo('ab🌊', 4)]).toEqual(['ab', 'ab🌊']);
});
