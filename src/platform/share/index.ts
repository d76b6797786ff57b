/** The system's share sheet. */
import { copyText } from '../clipboard';
import { showShortToast } from '../short-toast';

export interface ShareContent {
  /** A short description of the content. */
  title?: string;
  message?: string;
  url?: string;
}

/** True if shared. Browsers without a share sheet copy the text instead. */
export async function share({ title, message, url }: ShareContent): Promise<boolean> {
  if (navigator.share) {
    return navigator.share({ title, text: message, url }).then(
      () => true,
      () => false,
    );
  }
  await copyText([message, url].filter(Boolean).join('\n'));
  showShortToast('Copied');
  return true;
}
