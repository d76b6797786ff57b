/**
 * Browsers only: opens a page of the local service in place of an outside service's window. The page posts a message
 * with the result and closes itself.
 */
interface Answer {
  source: string;
}

const CLOSED_CHECK_INTERVAL = 300;
const WINDOW_FEATURES = 'popup,width=480,height=640';

/** Resolves with undefined if the window is closed without an answer; rejects if the browser blocked the popup. */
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
      // Waits one more interval: the window's last message can still arrive after it has closed.
      wasClosed = popup.closed;
    }, CLOSED_CHECK_INTERVAL);
    window.addEventListener('message', hear);
  });
}
