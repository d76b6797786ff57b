const BATCH_DELAY = 250;

const waiting = new Map<string, string[]>();

function sendAll() {
  waiting.forEach((records, kind) => {
    fetch(`/records/${kind}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: `[${records.join()}]`,
      // The last ones leave while the page closes.
      keepalive: true,
    }).catch(() => undefined);
  });
  waiting.clear();
}

/**
 * Where a browser has no client of an outside service, what would have been sent goes to the local service,
 * which keeps it by kind for tests to read. A lost record is nobody's loss.
 */
export function recordForService(kind: string, record: unknown) {
  if (!waiting.size) {
    setTimeout(sendAll, BATCH_DELAY);
    window.addEventListener('pagehide', sendAll, { once: true });
  }
  waiting.set(kind, [...(waiting.get(kind) ?? []), JSON.stringify(record)]);
}
