import {
  CastContext,
  type CastSession,
  CastState,
  MediaPlayerIdleReason,
  MediaPlayerState,
  type MediaStatus,
  type RemoteMediaClient,
} from 'react-native-google-cast';

import { waitBriefly } from '../wait-briefly';
import type { CastMedia, Receiver, ReceiverListener, ReceiverStatus } from './index';

export type { CastMedia, Receiver, ReceiverListener, ReceiverStatus };

const STATES: Record<MediaPlayerState, ReceiverStatus['state']> = {
  [MediaPlayerState.IDLE]: 'idle',
  [MediaPlayerState.LOADING]: 'loading',
  [MediaPlayerState.BUFFERING]: 'loading',
  [MediaPlayerState.PLAYING]: 'playing',
  [MediaPlayerState.PAUSED]: 'paused',
};

const toStatus = ({
  playerState,
  idleReason,
  streamPosition,
  mediaInfo,
  volume,
}: MediaStatus): ReceiverStatus => ({
  state: STATES[playerState ?? MediaPlayerState.IDLE],
  hasFinished: idleReason === MediaPlayerIdleReason.FINISHED,
  position: streamPosition,
  duration: mediaInfo?.streamDuration ?? 0,
  url: mediaInfo?.contentId,
  isMuted: volume === 0,
});

/** Requests the status of a receiver that has just connected; the client has none until it has asked. */
async function askForStatus(client: RemoteMediaClient): Promise<MediaStatus | null> {
  try {
    await waitBriefly(client.requestStatus());
    return await client.getMediaStatus();
  } catch {
    return null;
  }
}

/**
 * After a restart of the app there already is a session while the client still returns to its receiver, and can't yet
 * tell what plays there.
 */
async function findConnected(): Promise<CastSession | null> {
  const isConnected = (await CastContext.getCastState()) === CastState.CONNECTED;
  return isConnected ? CastContext.sessionManager.getCurrentCastSession() : null;
}

/**
 * Calls the listener with the session's client now and after each change, and with undefined while there is no
 * session.
 */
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
  let isOver = false;
  const tellCurrent = (session?: CastSession | null) => {
    if (!isOver) listener(session?.client);
  };
  findConnected().then(tellCurrent, () => tellCurrent());
  return () => {
    isOver = true;
    subscriptions.forEach((subscription) => subscription.remove());
  };
}

export function followReceiver({ onConnectionChange, onStatus }: ReceiverListener): () => void {
  let status: ReceiverStatus | undefined;
  let followed: RemoteMediaClient | undefined;
  let subscriptions: { remove: () => void }[] = [];
  const hear = (update: MediaStatus | null) => {
    if (!update) return;
    status = toStatus(update);
    onStatus(status);
  };
  const follow = async (client?: RemoteMediaClient) => {
    subscriptions.forEach((subscription) => subscription.remove());
    subscriptions = [];
    status = undefined;
    followed = client;
    if (!client) return onConnectionChange(false);
    subscriptions = [
      client.onMediaStatusUpdated(hear),
      // Fires every second, with null values while nothing plays.
      client.onMediaProgressUpdated((position: number | null, duration: number | null) => {
        if (position === null || status?.state !== 'playing') return;
        onStatus({ ...status, position, duration: duration ?? status.duration });
      }),
    ];
    const found = await askForStatus(client);
    if (followed !== client) return;
    hear(found);
    onConnectionChange(true, status);
  };
  const stopFollowing = followClient((client) => void follow(client));
  return () => {
    stopFollowing();
    followed = undefined;
    subscriptions.forEach((subscription) => subscription.remove());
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
          // iOS reports this one back in the status.
          contentId: url,
          contentType,
          metadata: { type: 'generic', title, subtitle, images: picture ? [{ url: picture }] : [] },
        },
      }),
    ),
  play: () => ask((client) => client.play()),
  pause: () => ask((client) => client.pause()),
  seek: (position) => ask((client) => client.seek({ position })),
  setVolume: (volume) => ask((client) => client.setStreamVolume(volume)),
  clear: () => ask((client) => client.stop()),
  end: () => CastContext.sessionManager.endCurrentSession(true),
};
