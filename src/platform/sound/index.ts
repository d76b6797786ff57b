/** A sound without a picture, from an address. */
export interface SoundEvents {
  /** It can play now; the length is in seconds. */
  onLoad: (duration: number) => void;
  /** Several times a second while it plays. */
  onProgress: (seconds: number) => void;
  /** Something else has silenced it, such as a call. */
  onPause: () => void;
  onEnd: () => void;
  /** It plays no more; only opening it anew helps. */
  onError: () => void;
}

export interface Sound {
  play: () => void;
  pause: () => void;
  seek: (seconds: number) => void;
  /** To be called at last. No event comes after it. */
  close: () => void;
}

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
    // A browser refuses before the person has touched the page.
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
