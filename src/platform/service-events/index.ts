/**
 * The local service's event stream: the browser's replacement for push messages. `EventSource` reconnects by itself.
 */
export function listenToServiceEvents(token: string, onMessage: (message: unknown) => void): void {
  const stream = new EventSource(`/events?token=${encodeURIComponent(token)}`);
  stream.onmessage = ({ data }) => onMessage(JSON.parse(data));
}
