/*
 * Runs `readAloud` against four behaviours of the engine and counts texts spoken, ends reported
 * and store pages opened. Only Android asks for the voices first, so on iOS each case must give
 * `READS`.
 */
import { getAvailableVoicesAsync, speak, type Voice } from 'expo-speech';
import { Linking, Platform } from 'react-native';

import { readAloud } from '.';

jest.mock('expo-speech', () => ({
  maxSpeechInputLength: 4000,
  getAvailableVoicesAsync: jest.fn(),
  speak: jest.fn(),
  stop: async () => {},
}));

/**
 * The mocked `speak` never reports that it is done, so a text being read has no end yet.
 */
const READS = { spoken: 1, ended: 0, store: 0 };

test.each([
  ['reads', 'that lists voices', async () => [{ identifier: 'en' } as Voice], READS],
  ['opens the store', 'that is missing', async () => [], { spoken: 0, ended: 1, store: 1 }],
  ['ends', 'that was shut down', () => Promise.reject(new Error()), { spoken: 0, ended: 1, store: 0 }],
  ['ends', 'that never starts', () => new Promise<never>(() => {}), { spoken: 0, ended: 1, store: 0 }],
])('Android %s with an engine %s, and iPhones always read', async (_, __, answer, expected) => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(getAvailableVoicesAsync).mockImplementation(answer);
  const openStore = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const onEnd = jest.fn();
  readAloud('A description', { onEnd });
  // As long as the engine's time limit in `readAloud`; any less, and the engine that never starts
  // would still be awaited when the counts are taken.
  await jest.advanceTimersByTimeAsync(5000);
  const counts = {
    spoken: jest.mocked(speak).mock.calls.length,
    ended: onEnd.mock.calls.length,
    store: openStore.mock.calls.length,
  };
  expect(counts).toEqual(Platform.OS === 'android' ? expected : READS);
});
