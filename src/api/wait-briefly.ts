/**
 * Gives the service a moment to answer, for what should come after that but must not wait for a slow one. Nothing when the
 * moment is over.
 */
export const waitBriefly = <Answer>(answer: Promise<Answer>, patience = 3000): Promise<Answer | undefined> =>
  Promise.race([
    answer,
    new Promise<undefined>((resolve) => {
      setTimeout(resolve, patience);
    }),
  ]);
