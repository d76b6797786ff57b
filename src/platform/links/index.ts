/** Addresses that leave the app and addresses that open it. */
const OPENS_ANOTHER_APP = /^(mailto|tel|sms):/i;

export async function canOpenUrl(url: string): Promise<boolean> {
  return /^https?:/i.test(url) || OPENS_ANOTHER_APP.test(url);
}

/** Rejects when nothing on the device opens the address. */
export async function openUrl(url: string): Promise<void> {
  if (!(await canOpenUrl(url))) throw new Error(`Nothing opens ${url}`);
  if (OPENS_ANOTHER_APP.test(url)) window.location.assign(url);
  else window.open(url, '_blank', 'noopener');
}

/** The link that launched the app. In the browser that is the page's address, when it names a page of ours. */
export async function getLaunchLink(): Promise<string | null> {
  const { pathname, href } = window.location;
  return pathname === '/' ? null : href;
}

/**
 * Takes a link that has done its work, and is meant for once, out of the browser's address, where each reload would run
 * it again.
 */
export function forgetLaunchLink(): void {
  const forget = () => {
    if (window.location.pathname !== '/') window.history.replaceState(window.history.state, '', '/');
  };
  forget();
  // The earlier entries of the history have it, too.
  window.addEventListener('popstate', forget);
}

/** Tells of links that arrive while the app runs; gives back what ends the subscription. */
export function onLink(_listener: (url: string) => void): () => void {
  // A browser opens each link as a new page.
  return () => undefined;
}
