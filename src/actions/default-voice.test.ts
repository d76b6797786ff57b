/*
 * Feeds setDefaultVoiceActingStyle with made-up voice lists and checks which id the settings end
 * up with, null meaning none.
 */
import { getVoices, type Voice } from '@/platform/speech';
import { setVoiceActingStyle } from '@/store/settings';
import { store } from '@/store/store';

import { setDefaultVoiceActingStyle } from './default-voice';

jest.mock('@/platform/speech', () => ({ getVoices: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const voice = (id: string, name = id, language = 'en-US'): Voice => ({ id, name, language });
/**
 * Its id contains "google", which counts as reading well, so it would win if the language weren't
 * checked first.
 */
const french = voice('fr-google', 'Zoe', 'fr-FR');

test.each([
  ['one that reads well', null, [french, voice('a'), voice('b', 'Samantha (Enhanced)')], 'b'],
  ['the first of two that read well', null, [voice('en-google-x'), voice('b', 'Ava')], 'en-google-x'],
  ['any other English one', null, [french, voice('a'), voice('b')], 'a'],
  ['none that speaks no English', null, [french], null],
  ['the chosen one', 'a', [voice('a'), voice('b', 'Ava')], 'a'],
  ['another one when the chosen one is gone', 'gone', [voice('a', 'Ava')], 'a'],
  ['the device’s own when no English one is left', 'gone', [french], null],
  ['the chosen one while the engine lists none', 'a', [], 'a'],
  ['the chosen one that is listed late', 'b', [voice('a')], 'b', [voice('a'), voice('b')]],
])('the app reads in %s', async (_, chosen, voices, expected, later = voices) => {
  store.dispatch(setVoiceActingStyle(chosen));
  // The first look gets `voices`, a second one `later`: with b chosen, [a] and then [a, b], b is
  // found at the second look and stays.
  jest.mocked(getVoices).mockResolvedValue(later).mockResolvedValueOnce(voices);
  const choice = setDefaultVoiceActingStyle();
  // The second look waits 3000 ms on a faked timer, so awaiting the choice before this would hang.
  await jest.runAllTimersAsync();
  await choice;
  expect(store.getState().settings.voiceActingStyle).toBe(expected);
});
