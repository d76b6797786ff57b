/** Opens URLs outside the app, and receives those that open the app. */
import { OPENS_ANOTHER_APP } from './other-apps';

export async function canOpenUrl(url: string): Promise<boolean> {
  return /^https?:/i.test(url) || OPENS_ANOTHER_APP.test(url);
}

/** Rejects if no app can open the URL. */
export async function openUrl(url: string): Promise<void> {
  if (!(await canOpenUrl(url))) throw new Error(`Nothing opens ${url}`);
  if (OPENS_ANOTHER_APP.test(url)) window.location.assign(url);
  else window.open(url, '_blank', 'noopener');
}

/** The link that launched the app. In browsers it is the page's URL, unless that is the root. */
export async function getLaunchLink(): Promise<string | null> {
  const { pathname, href } = window.location;
  return pathname === '/' ? null : href;
}

/** Removes a handled one-time link from the browser's URL, so that a reload doesn't run it again. */
export function forgetLaunchLink(): void {
  const forget = () => {
    if (window.location.pathname !== '/') window.history.replaceState(window.history.state, '', '/');
  };
  forget();
  // Earlier history entries contain the link, too.
  window.addEventListener('popstate', forget);
}

/** Calls the listener for links that arrive while the app runs; returns the unsubscribe function. */
export function onLink(_listener: (url: string) => void): () => void {
  // Browsers load the page anew for each link.
  return () => undefined;
}
