const PATIENCE = 15_000;

/** Nobody gets stuck between signing up and Home: what hasn't come by then is taken for missing. */
export const inTime = <Answer>(answer: Promise<Answer>): Promise<Answer | undefined> =>
  Promise.race([
    answer,
    new Promise<undefined>((resolve) => {
      setTimeout(resolve, PATIENCE);
    }),
  ]);
