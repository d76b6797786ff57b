import {
  CastContext,
  type CastSession,
  MediaPlayerIdleReason,
  MediaPlayerState,
  type MediaStatus,
  type RemoteMediaClient,
} from 'react-native-google-cast';

import type { CastMedia, Receiver, ReceiverListener, ReceiverStatus } from './index';

export type { CastMedia, Receiver, ReceiverListener, ReceiverStatus };

const STATES: Record<MediaPlayerState, ReceiverStatus['state']> = {
  [MediaPlayerState.IDLE]: 'idle',
  [MediaPlayerState.LOADING]: 'loading',
  [MediaPlayerState.BUFFERING]: 'loading',
  [MediaPlayerState.PLAYING]: 'playing',
  [MediaPlayerState.PAUSED]: 'paused',
};

const toStatus = ({ playerState, idleReason, streamPosition, mediaInfo }: MediaStatus): ReceiverStatus => ({
  state: STATES[playerState ?? MediaPlayerState.IDLE],
  hasFinished: idleReason === MediaPlayerIdleReason.FINISHED,
  position: streamPosition,
  duration: mediaInfo?.streamDuration ?? 0,
});

/** Calls with the session's client now and after each change, and with nothing while there is none. */
function followClient(listener: (client?: RemoteMediaClient) => void): () => void {
  const { sessionManager } = CastContext;
  const begin = ({ client }: CastSession) => listener(client);
  const end = () => listener();
  const subscriptions = [
    sessionManager.onSessionStarted(begin),
    sessionManager.onSessionResumed(begin),
    sessionManager.onSessionSuspended(end),
    sessionManager.onSessionEnding(end),
    sessionManager.onSessionEnded(end),
  ];
  sessionManager.getCurrentCastSession().then((session) => listener(session?.client), end);
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

export function followReceiver({ onConnectionChange, onStatus }: ReceiverListener): () => void {
  let status: ReceiverStatus | undefined;
  let subscriptions: { remove: () => void }[] = [];
  const stopListening = () => {
    subscriptions.forEach((subscription) => subscription.remove());
    subscriptions = [];
  };
  const stopFollowing = followClient((client) => {
    stopListening();
    const hear = (update: MediaStatus | null) => {
      if (!update) return;
      status = toStatus(update);
      onStatus(status);
    };
    if (client) {
      client.getMediaStatus().then(hear, () => undefined);
      subscriptions = [
        client.onMediaStatusUpdated(hear),
        // Comes every second, without any value while nothing plays.
        client.onMediaProgressUpdated((position: number | null, duration: number | null) => {
          if (position === null || status?.state !== 'playing') return;
          onStatus({ ...status, position, duration: duration ?? status.duration });
        }),
      ];
    }
    onConnectionChange(Boolean(client));
  });
  return () => {
    stopFollowing();
    stopListening();
  };
}

async function ask(command: (client: RemoteMediaClient) => Promise<void>) {
  const session = await CastContext.sessionManager.getCurrentCastSession();
  if (!session) throw new Error('No receiver is connected');
  await command(session.client);
}

export const receiver: Receiver = {
  load: ({ url, contentType, title, subtitle, picture, start, isPaused }) =>
    ask((client) =>
      client.loadMedia({
        autoplay: !isPaused,
        startTime: start,
        mediaInfo: {
          contentUrl: url,
          contentType,
          metadata: { type: 'generic', title, subtitle, images: picture ? [{ url: picture }] : [] },
        },
      }),
    ),
  play: () => ask((client) => client.play()),
  pause: () => ask((client) => client.pause()),
  seek: (position) => ask((client) => client.seek({ position })),
  setVolume: (volume) => ask((client) => client.setStreamVolume(volume)),
  end: () => CastContext.sessionManager.endCurrentSession(true),
};
