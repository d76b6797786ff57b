import { toErrorText } from '@/api/reply';
import type { ApiResponse } from '@/models/api-response';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

/** Shows the service's error message, or a general one if it sent none. */
export const sayRefusal = (reply?: ApiResponse) =>
  showShortToast(
    reply?.message?.text ||
      (reply?.errors && toErrorText(reply.errors)) ||
      translate('alerts').someErrorHappened,
  );
