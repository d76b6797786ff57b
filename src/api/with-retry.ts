import { inThisSession } from '@/store/session';

/**
 * Repeats a call that fails, up to `attempts` calls in all, `pause` milliseconds apart. Never repeats it in the next
 * session.
 */
export function withRetry<Args extends unknown[], Result>(
  call: (...args: Args) => Promise<Result>,
  attempts = 5,
  pause = 1000,
) {
  return async (...args: Args): Promise<Result | undefined> => {
    for (let attempt = 1; attempt <= attempts; attempt++) {
      try {
        return await call(...args);
      } catch (error) {
        if (attempt === attempts) throw error;
        await inThisSession(new Promise((resolve) => setTimeout(resolve, pause)));
      }
    }
  };
}
