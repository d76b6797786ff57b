import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';

type Send = (text: string) => void;

/** Carries push messages to the apps that listen. */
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

  /** A display event; the app reads its parameters from a JSON text. */
  tell(Command: string, data: object, exceptToken?: string) {
    this.push({ Command, Data: JSON.stringify(data) }, exceptToken);
  }
}

export function events(hub: PushHub) {
  return new Hono().get('/events', (c) =>
    streamSSE(c, async (stream) => {
      const stop = hub.listen(c.req.query('token') ?? '', (data) => void stream.writeSSE({ data }));
      stream.onAbort(() => void stop());
      // The first bytes open the stream in the browser; the others keep it open.
      while (!stream.aborted) {
        await stream.write(': listening\n\n');
        await stream.sleep(15_000);
      }
    }),
  );
}
