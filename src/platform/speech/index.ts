/** The device's engine that reads texts aloud. */
import { getAvailableVoicesAsync } from 'expo-speech';

export interface Voice {
  id: string;
  name: string;
  /** A tag such as "en-US". */
  language?: string;
}

export async function getVoices(): Promise<Voice[]> {
  const voices = await getAvailableVoicesAsync();
  return voices.map(({ identifier, name, language }) => ({ id: identifier, name, language }));
}
