import { isEnglish, isRecommended } from '@/models/voices';
import { getVoices, type Voice } from '@/platform/speech';
import { setVoiceActingStyle } from '@/store/settings';
import { store } from '@/store/store';

const readsWell = (voice: Voice) => voice.id.includes('google') || isRecommended(voice);

/** Picks the voice that reads descriptions aloud, unless one is chosen already. */
export async function setDefaultVoiceActingStyle(): Promise<void> {
  if (store.getState().settings.voiceActingStyle) return;
  const voices = (await getVoices()).filter(isEnglish);
  const voice = voices.find(readsWell) ?? voices[0];
  if (voice) store.dispatch(setVoiceActingStyle(voice.id));
}
