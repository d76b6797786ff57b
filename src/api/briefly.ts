const PATIENCE = 3000;

/** Gives the service a moment to answer, for what should come after that but must not wait for a slow one. */
export const briefly = (answer: Promise<unknown>): Promise<unknown> =>
  Promise.race([answer, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
