/*
 * Tests followReceiver and receiver.load against a mocked Google Cast library, with plain objects
 * as sessions. Each test chooses what getCurrentCastSession resolves with, then checks the calls
 * that reach the callbacks or loadMedia. No mocked event ever fires, so every report comes from
 * what the code asks for itself.
 */
import {
  CastContext,
  type CastSession,
  CastState,
  MediaPlayerState,
  type MediaStatus,
} from 'react-native-google-cast';

import { followReceiver, receiver } from './index';

// Jest lifts this above the imports, so the enums imported here hold these strings.
jest.mock('react-native-google-cast', () => {
  const follow = () => ({ remove: jest.fn() });
  return {
    MediaPlayerIdleReason: { FINISHED: 'finished' },
    MediaPlayerState: { IDLE: 'idle', PLAYING: 'playing' },
    CastState: { CONNECTED: 'connected', CONNECTING: 'connecting' },
    CastContext: {
      getCastState: jest.fn(async () => 'connected'),
      sessionManager: {
        onSessionStarted: follow,
        onSessionResumed: follow,
        onSessionSuspended: follow,
        onSessionEnding: follow,
        onSessionEnded: follow,
        getCurrentCastSession: jest.fn(),
      },
    },
  };
});

/**
 * With null as its status the receiver tells of no media; a requestStatus that never settles makes
 * it a silent one.
 */
const session = (mediaStatus: Partial<MediaStatus> | null, requestStatus = () => Promise.resolve()) =>
  ({
    client: {
      requestStatus,
      getMediaStatus: jest.fn(() => Promise.resolve(mediaStatus)),
      onMediaStatusUpdated: () => ({ remove: jest.fn() }),
      onMediaProgressUpdated: () => ({ remove: jest.fn() }),
      loadMedia: jest.fn(() => Promise.resolve()),
    },
  }) as unknown as CastSession;

/**
 * The expected status below derives from this: volume 0 becomes isMuted, and with an empty
 * contentUrl the url is the contentId.
 */
const playing = {
  playerState: MediaPlayerState.PLAYING,
  streamPosition: 4,
  volume: 0,
  mediaInfo: { contentId: 'a.mp4', contentUrl: '', streamDuration: 9 },
};

test('a receiver counts as connected once it has told what it plays, or keeps silent', async () => {
  jest.useFakeTimers();
  // Returns the number of reports in the first 100 ms, then the arguments of all reports within
  // 5100 ms. So [1, [true, status]] means one early report and none later, while [0, [true,
  // undefined]] means that the only one came after the first 100 ms.
  const connect = async (current: CastSession | null) => {
    jest.mocked(CastContext.sessionManager.getCurrentCastSession).mockResolvedValue(current);
    const onConnectionChange = jest.fn();
    const stop = followReceiver({ onConnectionChange, onStatus: jest.fn() });
    await jest.advanceTimersByTimeAsync(100);
    const early = onConnectionChange.mock.calls.length;
    await jest.advanceTimersByTimeAsync(5000);
    stop();
    return [early, ...onConnectionChange.mock.calls];
  };
  const status = {
    state: 'playing',
    hasFinished: false,
    position: 4,
    duration: 9,
    url: 'a.mp4',
    isMuted: true,
  };
  expect(await connect(session(playing))).toEqual([1, [true, status]]);
  expect(await connect(session(null, () => new Promise(() => {})))).toEqual([0, [true, undefined]]);
  expect(await connect(null)).toEqual([1, [false]]);
  // After a restart: the client tells when it has returned to the receiver.
  jest.mocked(CastContext.getCastState).mockResolvedValueOnce(CastState.CONNECTING);
  expect(await connect(session(null))).toEqual([1, [false]]);
  // The next test waits for a real timeout, which would never end with fake timers.
  jest.useRealTimers();
});

test('whoever stopped following before the session was known hears nothing of it', async () => {
  jest.mocked(CastContext.sessionManager.getCurrentCastSession).mockResolvedValue(session(playing));
  const onConnectionChange = jest.fn();
  const onStatus = jest.fn();
  // Stops at once, before the promised session can arrive; the wait below gives a late report time
  // to show up.
  followReceiver({ onConnectionChange, onStatus })();
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect([onConnectionChange, onStatus].map(({ mock }) => mock.calls)).toEqual([[], []]);
});

test('what is sent is named by its address, which both phones tell again', async () => {
  const current = session(null);
  jest.mocked(CastContext.sessionManager.getCurrentCastSession).mockResolvedValue(current);
  const media = { url: 'a.mp4', contentType: 'video/mp4' as const, title: '', subtitle: '' };
  await receiver.load({ ...media, start: 0, isPaused: false });
  expect(current.client.loadMedia).toHaveBeenCalledWith(
    expect.objectContaining({ mediaInfo: expect.objectContaining({ contentId: 'a.mp4' }) }),
  );
});
