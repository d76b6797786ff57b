import { briefly } from '@/api/briefly';

const PATIENCE = 15_000;

/** Nobody gets stuck between signing up and Home: what hasn't come by then is taken for missing. */
export const inTime = <Answer>(answer: Promise<Answer>) => briefly(answer, PATIENCE);
