/** What Expo's responses have besides: the event comes when the request has ended, however it ended. */
interface EventSource {
  addListener?: (event: 'readyForJSFinalization', listener: () => void) => { remove: () => void };
}

/** In milliseconds. The text of a whole response follows at once, but a large one must be decoded first. */
const TEXT_PATIENCE = 5000;

/** On iOS `json()` never settles if the response breaks off while it arrives. */
export async function readJson(reply: Pick<Response, 'json'> & EventSource): Promise<unknown> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let ending: { remove: () => void } | undefined;
  const cut = new Promise<never>((_resolve, reject) => {
    ending = reply.addListener?.('readyForJSFinalization', () => {
      timer = setTimeout(() => reject(new Error('The response broke off')), TEXT_PATIENCE);
    });
  });
  try {
    return await Promise.race([reply.json(), cut]);
  } finally {
    ending?.remove();
    clearTimeout(timer);
  }
}
