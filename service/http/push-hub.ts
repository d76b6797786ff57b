import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';

type Send = (text: string) => void;

/** Sends push messages to all connected apps. */
export class PushHub {
  private listeners = new Map<Send, string>();

  get size() {
    return this.listeners.size;
  }

  listen(token: string, send: Send) {
    this.listeners.set(send, token);
    return () => this.listeners.delete(send);
  }

  /** To every app, or to all but the phone with the given push token. */
  push(message: object, exceptToken?: string) {
    const text = JSON.stringify(message);
    this.listeners.forEach((token, send) => {
      if (!exceptToken || token !== exceptToken) send(text);
    });
  }

  /** Sends a display event; the app expects its data as a JSON string. */
  tell(Command: string, data: object, exceptToken?: string) {
    this.push({ Command, Data: JSON.stringify(data) }, exceptToken);
  }
}

export function events(hub: PushHub) {
  return new Hono().get('/events', (c) =>
    streamSSE(c, async (stream) => {
      const stop = hub.listen(c.req.query('token') ?? '', (data) => void stream.writeSSE({ data }));
      // Browsers report the stream as open after the first bytes; the later ones keep it alive.
      await stream.write(': listening\n\n');
      const pulse = setInterval(() => void stream.write(': still here\n\n'), 15_000);
      await new Promise<void>((resolve) => stream.onAbort(resolve));
      clearInterval(pulse);
      stop();
    }),
  );
}
