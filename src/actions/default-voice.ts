import { isEnglish, isRecommended } from '@/models/voices';
import { getVoices, type Voice } from '@/platform/speech';
import { setVoiceActingStyle } from '@/store/settings';
import { store } from '@/store/store';

const readsWell = (voice: Voice) => voice.id.includes('google') || isRecommended(voice);

/** Chooses a default voice for reading descriptions aloud, if none is set or the chosen one has left the device. */
export async function setDefaultVoiceActingStyle(): Promise<void> {
  const voices = await getVoices();
  // An engine that doesn't answer lists none.
  if (!voices.length) return;
  const chosen = store.getState().settings.voiceActingStyle;
  if (voices.some(({ id }) => id === chosen)) return;
  const english = voices.filter(isEnglish);
  const voice = english.find(readsWell) ?? english[0];
  store.dispatch(setVoiceActingStyle(voice?.id ?? null));
}
