/**
 * Waits for an answer for at most `patience` milliseconds: for steps that should follow it, but must not wait
 * for a slow service or phone. Undefined on timeout.
 */
export function waitBriefly<Answer>(answer: Promise<Answer>, patience = 3000): Promise<Answer | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const silence = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), patience);
  });
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer));
}
