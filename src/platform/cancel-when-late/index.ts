/** Longer than a service, or a gateway before it, takes to give up. */
const PATIENCE = 90_000;

/**
 * Runs a call to the network, with the reading of its reply. Rejects when that takes too long or `closing` ends it.
 * Phones set no limit, and say nothing when a reply breaks off or is cancelled while it arrives: `json()` never settles.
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
