const BATCH_DELAY = 250;

const waiting = new Map<string, string[]>();

function sendAll() {
  waiting.forEach((records, kind) => {
    fetch(`/records/${kind}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: `[${records.join()}]`,
      // Lets the request finish after the page has closed.
      keepalive: true,
    }).catch(() => undefined);
  });
  waiting.clear();
}

/**
 * Browsers have no clients for outside services: their calls are recorded in the local service, by kind, for tests to
 * read. Errors are ignored.
 */
export function recordForService(kind: string, record: unknown) {
  if (!waiting.size) {
    setTimeout(sendAll, BATCH_DELAY);
    window.addEventListener('pagehide', sendAll, { once: true });
  }
  waiting.set(kind, [...(waiting.get(kind) ?? []), JSON.stringify(record)]);
}
