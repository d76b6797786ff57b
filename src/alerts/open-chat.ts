import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

/** What was pressed shows it, or is gone, before the chat covers it. */
const PRESS_SHOWS = 350;

export const openChat = (open: () => Promise<void>) =>
  setTimeout(() => open().catch(() => showShortToast(translate('alerts').someErrorHappened)), PRESS_SHOWS);
