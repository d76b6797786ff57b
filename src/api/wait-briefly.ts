/**
 * Waits for a reply for at most `patience` milliseconds: for steps that should follow it, but must not wait
 * for a slow service. Undefined on timeout.
 */
export const waitBriefly = <Answer>(answer: Promise<Answer>, patience = 3000): Promise<Answer | undefined> =>
  Promise.race([
    answer,
    new Promise<undefined>((resolve) => {
      setTimeout(resolve, patience);
    }),
  ]);
