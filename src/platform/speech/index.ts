/** The device's engine that reads texts aloud. */
import { getAvailableVoicesAsync, maxSpeechInputLength, speak, stop } from 'expo-speech';
import { Linking, Platform } from 'react-native';

import { splitText } from './split-text';

export interface Voice {
  id: string;
  name: string;
  /** A tag such as "en-US". */
  language?: string;
}

/** Android says nothing at all where no engine is installed, nor does a browser without voices. */
const ENGINE_LIMIT_MS = 5000;
const ANDROID_ENGINE = 'market://details?id=com.google.android.tts';

const afterLimit = <Result>(result: Result) =>
  new Promise<Result>((resolve) => setTimeout(() => resolve(result), ENGINE_LIMIT_MS));

export async function getVoices(): Promise<Voice[]> {
  const voices = await Promise.race([getAvailableVoicesAsync(), afterLimit([])]);
  return voices.map(({ identifier, name, language }) => ({ id: identifier, name, language }));
}

const hasEngine = () =>
  Platform.OS !== 'android' ||
  Promise.race([
    getAvailableVoicesAsync().then(
      () => true,
      () => true,
    ),
    afterLimit(false),
  ]);

/**
 * Reads a text aloud, in the device's own voice unless another one is given, and tells once when that is over,
 * however it ends. Gives what ends it early.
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
    const isReady = await hasEngine();
    if (isOver) return;
    if (!isReady) {
      end();
      return Linking.openURL(ANDROID_ENGINE).catch(() => undefined);
    }
    const parts = splitText(text, maxSpeechInputLength);
    parts.forEach((part, index) =>
      speak(part, {
        voice,
        // Browsers fetch the voice first, and the person may be gone by then.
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
