import { isEnglish, isRecommended } from '@/models/voices';
import { getVoices, type Voice } from '@/platform/speech';
import { setVoiceActingStyle } from '@/store/settings';
import { store } from '@/store/store';

const readsWell = (voice: Voice) => voice.id.includes('google') || isRecommended(voice);

/** Chooses a default voice for reading descriptions aloud, if none is set. */
export async function setDefaultVoiceActingStyle(): Promise<void> {
  if (store.getState().settings.voiceActingStyle) return;
  const voices = (await getVoices()).filter(isEnglish);
  const voice = voices.find(readsWell) ?? voices[0];
  if (voice) store.dispatch(setVoiceActingStyle(voice.id));
}
