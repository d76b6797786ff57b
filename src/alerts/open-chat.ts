import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

/** Delay in milliseconds, so that the button's feedback is visible, or its sheet closed, before the chat opens. */
const PRESS_SHOWS = 350;

export const openChat = (open: () => Promise<void>) =>
  setTimeout(() => open().catch(() => showShortToast(translate('alerts').someErrorHappened)), PRESS_SHOWS);
