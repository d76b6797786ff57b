import { waitBriefly } from '@/api/wait-briefly';

const PATIENCE = 15_000;

/** Nobody gets stuck between signing up and Home: what hasn't come by then is taken for missing. */
export const waitInSignUp = <Answer>(answer: Promise<Answer>) => waitBriefly(answer, PATIENCE);
