import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';

import type { Sound, SoundEvents } from './index';

export type { Sound, SoundEvents };

export async function soundInSilentMode() {
  if (Platform.OS !== 'ios') return;
  // In the background the guides pause themselves, except while the app casts.
  await setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: true });
}

const PROGRESS_INTERVAL_MS = 250;

/**
 * Android pauses all sounds when the screen is switched off, unless asked not to; the guides pause themselves. Only asked
 * where they must go on, as the library also turns the loudspeaker on: for a running call on older phones, and for
 * TalkBack with headphones on newer ones.
 */
export async function soundInBackground() {
  if (Platform.OS === 'android') await setAudioModeAsync({ shouldPlayInBackground: true });
}

export function openSound(uri: string, events: SoundEvents): Sound {
  // Keeps the audio session open: closing it would silence a video that plays at the same time.
  const player = createAudioPlayer(uri, {
    updateInterval: PROGRESS_INTERVAL_MS,
    keepAudioSessionActive: true,
  });
  let hasLoaded = false;
  let isSounding = false;
  /** The library also plays on by itself, when people return to the app or a call has ended. */
  let isWanted = false;
  /** The library throws at whatever is asked of a released player. */
  let isClosed = false;

  const listener = player.addListener('playbackStatusUpdate', (status) => {
    if (status.error) return events.onError();
    if (status.isLoaded && !hasLoaded) {
      hasLoaded = true;
      events.onLoad(status.duration);
    }
    if (status.didJustFinish) {
      isSounding = false;
      return events.onEnd();
    }
    if (status.playing && !isWanted) return player.pause();
    if (status.playing) events.onProgress(status.currentTime);
    if (isSounding && status.timeControlStatus === 'paused') {
      isWanted = false;
      events.onPause();
    }
    isSounding = status.playing;
  });

  return {
    play: () => {
      if (isClosed) return;
      isWanted = true;
      player.play();
    },
    pause: () => {
      if (isClosed) return;
      isWanted = false;
      player.pause();
    },
    seek: (seconds) => {
      if (!isClosed) void player.seekTo(seconds);
    },
    close: () => {
      listener.remove();
      player.pause();
      player.remove();
      // Until then, headphones and other media buttons could start it again on Android.
      player.release();
      isClosed = true;
    },
  };
}
