import { isEmailAvailable, type NewUser, requestSignUp } from '@/api/account';
import {
  logAccountCreatedSuccessfully,
  logAppsflyerAccountCreatedSuccessfully,
} from '@/messaging/analytics/account-events';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

import { beginSignIn } from './begin-sign-in';
import { login } from './sign-in';

/** The address of the last sign-up, if the service gave no answer to it. */
let unansweredEmail: string | undefined;

/** True when the account exists. One that was created though the answer got lost is not created again. */
async function createAccount(user: NewUser): Promise<boolean> {
  if (user.email === unansweredEmail) {
    const isFree = await isEmailAvailable(user.email);
    if (!isFree) return isFree === false;
  }
  const created = await requestSignUp(user);
  unansweredEmail = created === 'unanswered' ? user.email : undefined;
  if (typeof created === 'string') return false;
  logAccountCreatedSuccessfully(created.id, user.provider);
  logAppsflyerAccountCreatedSuccessfully(created.id);
  return true;
}

/**
 * Creates the account and signs in to it. False, after an alert, when there is no account. Whoever has left the form
 * meanwhile stays signed out, and hears that the account is there.
 */
export async function signUp(user: NewUser): Promise<boolean> {
  const here = beginSignIn();
  if (!(await createAccount(user))) return false;
  const { email, password, provider, oid, accessToken } = user;
  const outcome = here() ? await login({ email, password, provider, oid, accessToken }, true, here) : 'left';
  if (outcome === 'left') showShortToast(translate('toastMessages').accountCreated);
  // The account is there: sent once more, the form would only hear that its address is taken.
  else if (outcome !== 'success') here()?.replace('Login', { email });
  return true;
}
