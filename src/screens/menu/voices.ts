/*
 * Turns the platform's voices into the entries to show: filters, labels, then sorts by the
 * finished label.
 */
import { isEnglish, isRecommended } from '@/models/voices';
import type { Voice } from '@/platform/speech';

export interface ShownVoice {
  id: string;
  name: string;
  isRecommended: boolean;
}

/** Names such as "Samantha (US)", sorted. */
export const listEnglishVoices = (voices: Voice[]): ShownVoice[] =>
  voices
    .filter(isEnglish)
    .map((voice) => {
      // "en-US" gives "US"; a plain "en" has no second part, so the name stays bare.
      const region = voice.language?.split('-')[1];
      const name = region ? `${voice.name} (${region})` : voice.name;
      return { id: voice.id, name, isRecommended: isRecommended(voice) };
    })
    .sort((a, b) => (a.name < b.name ? -1 : Number(a.name > b.name)));
