/** Whether the app still waits for the service. */
let running = 0;

const send = globalThis.fetch;

globalThis.fetch = async (...request: Parameters<typeof fetch>) => {
  running += 1;
  try {
    return await send(...request);
  } finally {
    running -= 1;
  }
};

export const isWaiting = () => running > 0;
