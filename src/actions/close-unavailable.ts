import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { closePage } from '@/routes/close-routes';
import { fromPage } from '@/routes/place';
import { translate } from '@/strings/translate';

/** Closes a page without content and says why. People who have left the page get a toast instead of an alert. */
export function closeUnavailable(key: string, reason = translate('alerts').contentUnAvaible) {
  (fromPage(key) ? systemAlert : showShortToast)(reason);
  closePage(key);
}
