/*
 * Gives the request forms their sending, their busy state and their guarded way out. A form
 * reports whether it has input and calls send or sendAndClose with a finished text.
 */
import { useRoute } from '@react-navigation/native';

import { sendMessage } from '@/api/contact';
import { useLeaveGuard } from '@/hooks/use-leave-guard';
import { useOneRun } from '@/hooks/use-one-run';
import { showShortToast } from '@/platform/short-toast';
import { closePage } from '@/routes/close-routes';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

import { getFullName } from './request-texts';

interface Request {
  text: string;
  additionalEmail?: string;
  /** Defaults to the person's full name. */
  name?: string;
  type?: 'support' | 'feedback';
}

/** A form whose text is sent to the staff. Keeps its input until the service has accepted the text. */
export function useRequest(hasInput: boolean) {
  // Identifies the page this form is on, so that closePage is told which one to close.
  const { key } = useRoute();
  const user = useAppSelector(({ userData }) => userData);
  const { leave, withoutAsking } = useLeaveGuard(hasInput);
  const { isRunning: isSending, run } = useOneRun();

  // Reports failure by a toast and returns the result, so callers can stop and keep the input.
  const send = async ({ text, additionalEmail = '', name = getFullName(user), type }: Request) => {
    const isSent = await sendMessage(name, user.email ?? '', additionalEmail, text, type);
    if (!isSent) showShortToast(translate('alerts').someErrorHappened);
    return isSent;
  };
  // Input is still present after success, so closing has to go through withoutAsking.
  const sendAndClose = async (request: Request) => {
    if (!(await send(request))) return;
    showShortToast(translate('toastMessages').toastRequestSuccessfully);
    withoutAsking(() => closePage(key));
  };

  return {
    user,
    isSending,
    // Both share one run, so isSending covers either. sendAndClose uses the inner send, which
    // keeps sending and closing within a single run.
    send: (request: Request) => run(() => send(request)),
    sendAndClose: (request: Request) => run(() => sendAndClose(request)),
    leave,
    withoutAsking,
  };
}
