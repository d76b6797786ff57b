import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { closePage } from '@/routes/close-routes';
import { fromPage } from '@/routes/place';
import { translate } from '@/strings/translate';

/** Takes away a page whose content turned out to be gone. Only a toast says so to people who have gone on from it. */
export function closeUnavailable(key: string) {
  (fromPage(key) ? systemAlert : showShortToast)(translate('alerts').contentUnAvaible);
  closePage(key);
}
