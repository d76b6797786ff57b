/**
 * Browsers only: a page of the local service takes the place of a window that an outside service would open. It
 * answers with a message and closes itself.
 */
interface Answer {
  source: string;
}

const CLOSED_CHECK_INTERVAL = 300;
const WINDOW_FEATURES = 'popup,width=480,height=640';

/** Nothing when the window was closed without an answer; rejects when the browser opened none. */
export function askWindow<Reply extends Answer>(address: string, source: Reply['source']) {
  const popup = window.open(address, source, WINDOW_FEATURES);
  return new Promise<Reply | undefined>((resolve, reject) => {
    if (!popup) {
      reject(new Error('The browser let no window open'));
      return;
    }
    const finish = (reply?: Reply) => {
      clearInterval(closedCheck);
      window.removeEventListener('message', hear);
      resolve(reply);
    };
    const hear = ({ source: from, origin, data }: MessageEvent<Reply>) => {
      if (from === popup && origin === window.location.origin && data.source === source) finish(data);
    };
    let wasClosed = false;
    const closedCheck = setInterval(() => {
      if (wasClosed) finish();
      // What the window said last can still be on its way.
      wasClosed = popup.closed;
    }, CLOSED_CHECK_INTERVAL);
    window.addEventListener('message', hear);
  });
}
