import type { ReceiverStatus } from '@/platform/cast-receiver';

import { ReceiverTracker } from './receiver-tracker';

const says = (state: ReceiverStatus['state'], hasFinished = false): ReceiverStatus => ({
  state,
  hasFinished,
  position: 0,
  duration: 9,
  isMuted: true,
});
const readAll = (tracker: ReceiverTracker, ...statuses: ReceiverStatus[]) =>
  statuses.map((status) => tracker.read(status));

test('an end counts once, and not when it is that of the work before', () => {
  const tracker = new ReceiverTracker();
  tracker.beginLoad('playing');
  expect(readAll(tracker, says('playing'), says('idle', true))).toEqual([undefined, undefined]);
  tracker.endLoad();
  expect(
    readAll(
      tracker,
      says('idle', true),
      says('loading'),
      says('playing'),
      says('idle', true),
      says('idle', true),
    ),
  ).toEqual([undefined, undefined, 'playing', 'ended', undefined]);
});

test('a receiver can be paused from its side, but not against a command that is on its way', () => {
  const tracker = new ReceiverTracker();
  expect(readAll(tracker, says('playing'), says('paused'))).toEqual(['playing', 'paused']);
  // The receiver is paused already: no command needed.
  expect(tracker.expect('paused')).toBe(false);

  expect(tracker.expect('playing')).toBe(true);
  expect(tracker.read(says('paused'))).toBeUndefined();
  // Changed back before the first command was answered.
  expect(tracker.expect('paused')).toBe(true);
  expect(readAll(tracker, says('playing'), says('paused'))).toEqual([undefined, 'paused']);

  tracker.answer(true);
  tracker.answer(true);

  tracker.expect('playing');
  tracker.answer(false);
  expect(tracker.read(says('paused'))).toBe('paused');
});

test('of two quick commands the first one’s effect is no news', () => {
  const tracker = new ReceiverTracker();
  tracker.read(says('playing'));
  tracker.expect('paused');
  tracker.expect('playing');
  expect(tracker.read(says('playing'))).toBe('playing');
  tracker.answer(true);
  expect(tracker.read(says('paused'))).toBeUndefined();
  tracker.answer(true);
  expect(readAll(tracker, says('playing'), says('paused'))).toEqual(['playing', 'paused']);
});
