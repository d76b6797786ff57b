/**
 * The event stream of the local service, over which a browser gets what a phone gets from the push service.
 * The browser opens it again by itself when it breaks.
 */
export function listenToServiceEvents(token: string, onMessage: (message: unknown) => void): void {
  const stream = new EventSource(`/events?token=${encodeURIComponent(token)}`);
  stream.onmessage = ({ data }) => onMessage(JSON.parse(data));
}
