/** Hands the signed-in person's session to one of the service's own web pages. */
import { getSmallUrl, getURL } from '@/environment/environment';
import { getUniqueId } from '@/platform/device';
import { getOrigin } from '@/platform/web-view';
import { store } from '@/store/store';

/** Only these pages get the session, and only they can ask for more than closing. */
export const isServicePage = (address: string | undefined) =>
  address !== undefined && getOrigin(address) === getOrigin(getURL());

/**
 * Puts the session where the page looks for it, and loads `pageUrl` again when another one, or none, was there.
 * Replaces its own entries only: in browsers this can be the storage of the app itself.
 */
export async function sessionScript(pageUrl: string): Promise<string> {
  const { userData } = store.getState();
  const entries = {
    'ngStorage-token': JSON.stringify(userData.token),
    'ngStorage-publicToken': JSON.stringify(await getUniqueId()),
    'ngStorage-userDetails': JSON.stringify(userData),
  };
  return `(() => {
    const entries = ${JSON.stringify(entries)};
    const isKnown = ['ngStorage-token', 'ngStorage-publicToken'].every(
      (key) => localStorage.getItem(key) === entries[key],
    );
    if (location.host !== ${JSON.stringify(getSmallUrl())} || isKnown) return;
    Object.entries(entries).forEach(([key, value]) => localStorage.setItem(key, value));
    location.replace(${JSON.stringify(pageUrl)});
  })();`;
}
