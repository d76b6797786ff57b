/** The connected Google Cast receiver: a TV or speaker. In browsers a page of the local service takes its place. */
export interface CastMedia {
  url: string;
  contentType: 'image/jpeg' | 'video/mp4';
  title: string;
  subtitle: string;
  /** The URL of a poster, shown until the film plays. */
  picture?: string;
  /** In seconds. */
  start: number;
  isPaused: boolean;
}

/** The receiver's last reported status. */
export interface ReceiverStatus {
  state: 'idle' | 'loading' | 'playing' | 'paused';
  /** Idle because the film has ended. */
  hasFinished: boolean;
  /** In seconds. */
  position: number;
  /** In seconds; a picture has none. */
  duration: number;
  /** The URL of the media last loaded. */
  url?: string;
  isMuted: boolean;
}

export interface ReceiverListener {
  /** Called shortly after subscribing and on each change; with the status of a receiver that is connected. */
  onConnectionChange: (isConnected: boolean, status?: ReceiverStatus) => void;
  /** Also called shortly after subscribing, as the status may have changed meanwhile. */
  onStatus: (status: ReceiverStatus) => void;
}

/**
 * Each promise resolves when the receiver has accepted the command, and rejects if it refuses or doesn't answer in
 * time.
 */
export interface Receiver {
  load: (media: CastMedia) => Promise<void>;
  play: () => Promise<void>;
  pause: () => Promise<void>;
  seek: (seconds: number) => Promise<void>;
  /** From 0 to 1. Refused while nothing is loaded. */
  setVolume: (volume: number) => Promise<void>;
  /** Stops playback and clears the screen. */
  clear: () => Promise<void>;
  /** Ends the connection. */
  end: () => Promise<void>;
}

type Word =
  | { type: 'goodbye' }
  | { type: 'hello' | 'status'; status: ReceiverStatus }
  | { type: 'answer'; id: number; isTaken: boolean };

const ANSWER_LIMIT_MS = 8000;
const GREETING_LIMIT_MS = 300;

const channel = new BroadcastChannel('orvo-cast');
let lastId = 0;

const ask = (command: keyof Receiver, value?: unknown) =>
  new Promise<void>((resolve, reject) => {
    const id = (lastId += 1);
    const finish = (isTaken: boolean) => {
      clearTimeout(limit);
      channel.removeEventListener('message', hear);
      if (isTaken) resolve();
      else reject(new Error(`The receiver did not ${command}`));
    };
    const hear = ({ data }: MessageEvent<Word>) => {
      if (data.type === 'answer' && data.id === id) finish(data.isTaken);
    };
    const limit = setTimeout(() => finish(false), ANSWER_LIMIT_MS);
    channel.addEventListener('message', hear);
    channel.postMessage({ type: 'command', id, command, value });
  });

export function followReceiver({ onConnectionChange, onStatus }: ReceiverListener): () => void {
  const nobody = setTimeout(() => onConnectionChange(false), GREETING_LIMIT_MS);
  const hear = ({ data }: MessageEvent<Word>) => {
    clearTimeout(nobody);
    if (data.type === 'status' || data.type === 'hello') onStatus(data.status);
    if (data.type === 'hello') onConnectionChange(true, data.status);
    if (data.type === 'goodbye') onConnectionChange(false);
  };
  channel.addEventListener('message', hear);
  channel.postMessage({ type: 'isAnybodyThere' });
  return () => {
    clearTimeout(nobody);
    channel.removeEventListener('message', hear);
  };
}

export const receiver: Receiver = {
  load: (media) => ask('load', media),
  play: () => ask('play'),
  pause: () => ask('pause'),
  seek: (seconds) => ask('seek', seconds),
  setVolume: (volume) => ask('setVolume', volume),
  clear: () => ask('clear'),
  end: () => ask('end'),
};
