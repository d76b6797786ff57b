/*
 * Checks which voices are kept, how they are labelled and in what order they come.
 */
import { listEnglishVoices } from './voices';

// Covers a French voice and one without a language, both dropped, and a plain "en", which gets no
// region.
test('English voices come with their region, in order', () => {
  const voices = [
    { id: '1', name: 'Thomas', language: 'fr-FR' },
    { id: '2', name: 'Samantha', language: 'en-US' },
    { id: '3', name: 'Daniel', language: 'en-GB' },
    { id: '4', name: 'Fred', language: 'en' },
    { id: '5', name: 'Nobody' },
  ];
  expect(listEnglishVoices(voices).map(({ name, isRecommended }) => [name, isRecommended])).toEqual([
    ['Daniel (GB)', false],
    ['Fred', false],
    ['Samantha (US)', true],
  ]);
});
