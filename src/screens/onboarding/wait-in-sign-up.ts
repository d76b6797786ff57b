import { waitBriefly } from '@/platform/wait-briefly';

const PATIENCE = 15_000;

/** Limits every wait between sign-up and Home: after the timeout, the response counts as missing. */
export const waitInSignUp = <Answer>(answer: Promise<Answer>) => waitBriefly(answer, PATIENCE);
