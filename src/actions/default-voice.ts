import { getVoices, type Voice } from '@/platform/speech';
import { setVoiceActingStyle } from '@/store/settings';
import { store } from '@/store/store';

/** Names of voices that read art descriptions well. */
const RECOMMENDED_VOICE_ACTING_STYLES = ['Susan', 'Zoe', 'Ava', 'Allison', 'Samantha'];

const isEnglish = ({ language }: Voice) => language?.includes('en');

const readsWell = ({ id, name }: Voice) =>
  id.includes('google') || RECOMMENDED_VOICE_ACTING_STYLES.some((known) => name.includes(known));

/** Picks the voice that reads descriptions aloud, unless one is chosen already. */
export async function setDefaultVoiceActingStyle(): Promise<void> {
  if (store.getState().settings.voiceActingStyle) return;
  const voices = (await getVoices()).filter(isEnglish);
  const voice = voices.find(readsWell) ?? voices[0];
  if (voice) store.dispatch(setVoiceActingStyle(voice.id));
}
