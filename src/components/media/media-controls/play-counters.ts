/** The progress of one playback; times in seconds. */
export interface PlayCounters {
  duration: number;
  position: number;
  /** Time actually played, over all rounds. */
  total: number;
  furthest: number;
  rounds: number;
}

export const NOTHING_PLAYED: PlayCounters = { duration: 0, position: 0, total: 0, furthest: 0, rounds: 0 };

/** A larger step between two positions is a seek, not played time. */
const LARGEST_STEP = 2;

const reach = ({ furthest, duration }: PlayCounters, position: number) =>
  Math.min(Math.max(furthest, position), duration || Infinity);

export function countProgress(counters: PlayCounters, position: number): PlayCounters {
  const step = position - counters.position;
  return {
    ...counters,
    position,
    total: Math.abs(step) < LARGEST_STEP ? counters.total + step : counters.total,
    furthest: reach(counters, position),
  };
}

/** The person moved the position; the skipped part doesn't count as played. */
export const countSeek = (counters: PlayCounters, position: number): PlayCounters => ({
  ...counters,
  position,
  furthest: reach(counters, position),
});

export const countRound = (counters: PlayCounters): PlayCounters => ({
  ...counters,
  position: 0,
  rounds: counters.rounds + 1,
});
