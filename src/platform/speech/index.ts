/** The device's text-to-speech engine. */
import { getAvailableVoicesAsync, maxSpeechInputLength, speak, stop } from 'expo-speech';
import { Linking, Platform } from 'react-native';

import { waitBriefly } from '../wait-briefly';
import { splitText } from './split-text';

export interface Voice {
  id: string;
  name: string;
  /** A tag such as "en-US". */
  language?: string;
}

/**
 * Timeout, because the call for the voices never settles in browsers without voices, or on Android if the activity
 * ended while the engine started.
 */
const ENGINE_LIMIT_MS = 5000;
const ANDROID_ENGINE = 'market://details?id=com.google.android.tts';

export async function getVoices(): Promise<Voice[]> {
  const voices = await waitBriefly(getAvailableVoicesAsync(), ENGINE_LIMIT_MS);
  return (voices ?? []).map(({ identifier, name, language }) => ({ id: identifier, name, language }));
}

/**
 * On Android the list of voices is empty without an engine. The call rejects if the engine doesn't answer: the library
 * shuts it down when the activity ends, and starts no other while the app's process runs on.
 */
async function checkEngine(): Promise<'ready' | 'missing' | 'silent'> {
  if (Platform.OS !== 'android') return 'ready';
  const voices = await waitBriefly(getAvailableVoicesAsync(), ENGINE_LIMIT_MS).catch(() => undefined);
  if (!voices) return 'silent';
  return voices.length ? 'ready' : 'missing';
}

/**
 * Reads a text aloud, by default in the device's own voice. Calls `onEnd` once, also after an error or a stop.
 * Returns the function that stops it.
 */
export function readAloud(text: string, { voice, onEnd }: { voice?: string; onEnd: () => void }): () => void {
  let isOver = false;
  const end = () => {
    if (isOver) return;
    isOver = true;
    void stop();
    onEnd();
  };
  const start = async () => {
    const engine = await checkEngine();
    if (isOver) return;
    if (engine !== 'ready') {
      end();
      if (engine === 'missing') await Linking.openURL(ANDROID_ENGINE).catch(() => undefined);
      return;
    }
    const parts = splitText(text, maxSpeechInputLength);
    parts.forEach((part, index) =>
      speak(part, {
        voice,
        // Browsers load the voice first; `end` may have been called meanwhile.
        onStart: () => {
          if (isOver) void stop();
        },
        onDone: index === parts.length - 1 ? end : undefined,
        onStopped: end,
        onError: end,
      }),
    );
  };
  void start();
  return end;
}
