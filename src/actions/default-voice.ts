import { isEnglish, isRecommended } from '@/models/voices';
import { getVoices, type Voice } from '@/platform/speech';
import { setVoiceActingStyle } from '@/store/settings';
import { store } from '@/store/store';

const readsWell = (voice: Voice) => voice.id.includes('google') || isRecommended(voice);

/** In milliseconds: browsers list the device's own voices a little later than their first ones. */
const LATE_VOICES = 3000;

/** Chooses a default voice for reading descriptions aloud, if none is set or the chosen one has left the device. */
export async function setDefaultVoiceActingStyle(isSecondLook = false): Promise<void> {
  const voices = await getVoices();
  // An engine that doesn't answer lists none.
  if (!voices.length) return;
  const chosen = store.getState().settings.voiceActingStyle;
  if (voices.some(({ id }) => id === chosen)) return;
  if (chosen && !isSecondLook) {
    await new Promise((resolve) => setTimeout(resolve, LATE_VOICES));
    return setDefaultVoiceActingStyle(true);
  }
  const english = voices.filter(isEnglish);
  const voice = english.find(readsWell) ?? english[0];
  store.dispatch(setVoiceActingStyle(voice?.id ?? null));
}
