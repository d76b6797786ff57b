/** Plays audio from a URL. */
export interface SoundEvents {
  /** Ready to play; the duration is in seconds. */
  onLoad: (duration: number) => void;
  /** Several times a second while it plays. */
  onProgress: (seconds: number) => void;
  /** Paused by the system, such as for a call, or not started by the browser. */
  onPause: () => void;
  onEnd: () => void;
  /** Playback failed; only a new `openSound` helps. */
  onError: () => void;
}

export interface Sound {
  play: () => void;
  pause: () => void;
  seek: (seconds: number) => void;
  /** Releases the player; must be called. No events follow. */
  close: () => void;
}

/** Lets guides and texts read aloud sound with an iPhone's silent switch on, as films do. */
export async function soundInSilentMode(): Promise<void> {}

/** Lets sounds go on while an Android phone's screen is off. */
export async function soundInBackground(): Promise<void> {}

export function openSound(uri: string, events: SoundEvents): Sound {
  const audio = new Audio(uri);
  const listening = new AbortController();
  const on = (event: keyof HTMLMediaElementEventMap, listener: () => void) =>
    audio.addEventListener(event, listener, { signal: listening.signal });
  on('loadedmetadata', () => events.onLoad(audio.duration));
  on('timeupdate', () => events.onProgress(audio.currentTime));
  on('pause', () => !audio.ended && events.onPause());
  on('ended', events.onEnd);
  on('error', events.onError);

  return {
    // Browsers reject `play` before the first interaction with the page.
    play: () => void audio.play().catch(() => !listening.signal.aborted && !audio.error && events.onPause()),
    pause: () => audio.pause(),
    seek: (seconds) => void (audio.currentTime = seconds),
    close: () => {
      listening.abort();
      audio.pause();
      audio.removeAttribute('src');
      audio.load();
    },
  };
}
