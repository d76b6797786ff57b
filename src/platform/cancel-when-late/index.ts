/** In milliseconds; longer than the timeouts of the service and its gateway. */
const PATIENCE = 90_000;

/**
 * Runs a request including the reading of its body. Rejects after the timeout or when `closing` aborts. Needed on
 * phones: requests have no timeout there, and on Android `json()` parses what has arrived of an aborted response.
 */
export async function cancelWhenLate<Reply>(
  call: (signal: AbortSignal) => Promise<Reply>,
  closing?: AbortSignal,
  patience = PATIENCE,
): Promise<Reply> {
  const request = new AbortController();
  let cancel!: () => void;
  const cancelled = new Promise<never>((_resolve, reject) => {
    cancel = () => {
      reject(new Error('The call was cancelled, or took too long'));
      request.abort();
    };
  });
  const timer = setTimeout(cancel, patience);
  closing?.addEventListener('abort', cancel);
  if (closing?.aborted) cancel();
  try {
    return await Promise.race([cancelled, call(request.signal)]);
  } finally {
    clearTimeout(timer);
    closing?.removeEventListener('abort', cancel);
  }
}
