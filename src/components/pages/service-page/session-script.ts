/** Passes the signed-in person's session to the service's own web pages. */
import { PAGE_SESSION } from '@/api/page-session';
import { getSmallUrl, getURL } from '@/environment/environment';
import { getOrigin } from '@/platform/web-view';
import { type UserData, withoutOwnFields } from '@/store/user-data';

/** Only these pages get the session, and only they can ask for more than closing. */
export const isServicePage = (address: string | undefined) =>
  address !== undefined && getOrigin(address) === getOrigin(getURL());

/**
 * Stores the session where the page looks for it, and reloads `pageUrl` if another session, or none, was there.
 * Replaces its own entries only: in browsers this can be the storage of the app itself.
 *
 * The view may show a foreign page by the time the script runs. Call nothing that such a page can have replaced
 * before the host is checked.
 */
export function sessionScript(pageUrl: string, user: UserData, publicToken: string): string {
  const entries = {
    [PAGE_SESSION.token]: JSON.stringify(user.token),
    [PAGE_SESSION.publicToken]: JSON.stringify(publicToken),
    [PAGE_SESSION.user]: JSON.stringify(withoutOwnFields(user)),
  };
  const compared = [PAGE_SESSION.token, PAGE_SESSION.publicToken];
  return `(() => {
    if (location.host !== ${JSON.stringify(getSmallUrl())}) return;
    const entries = ${JSON.stringify(entries)};
    if (${JSON.stringify(compared)}.every((key) => localStorage.getItem(key) === entries[key])) return;
    Object.entries(entries).forEach(([key, value]) => localStorage.setItem(key, value));
    location.replace(${JSON.stringify(pageUrl)});
  })();`;
}

/** Run this while the page is still shown: a frame can have a storage of its own until the window closes. */
export const FORGET_SESSION = `${JSON.stringify(Object.values(PAGE_SESSION))}.forEach((key) => localStorage.removeItem(key));`;
