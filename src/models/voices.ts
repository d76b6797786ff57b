import type { Voice } from '@/platform/speech';

/** Names of voices that read art descriptions well. */
const RECOMMENDED_VOICE_ACTING_STYLES = ['Susan', 'Zoe', 'Ava', 'Allison', 'Samantha'];

export const isEnglish = ({ language }: Voice) => Boolean(language?.includes('en'));

export const isRecommended = ({ name }: Voice) =>
  RECOMMENDED_VOICE_ACTING_STYLES.some((known) => name.includes(known));
