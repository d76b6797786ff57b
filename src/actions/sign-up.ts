import { type NewUser, requestSignUp } from '@/api/account';
import {
  logAccountCreatedSuccessfully,
  logAppsflyerAccountCreatedSuccessfully,
} from '@/messaging/analytics/account-events';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

import { beginSignIn } from './begin-sign-in';
import { login } from './sign-in';

/**
 * Creates the account and signs in to it. False, after an alert, when there is no account. Whoever has left the form
 * meanwhile stays signed out, and hears that the account is there.
 */
export async function signUp(user: NewUser): Promise<boolean> {
  const here = beginSignIn();
  const created = await requestSignUp(user);
  if (!created) return false;
  const { email, password, provider, oid, accessToken } = user;
  logAccountCreatedSuccessfully(created.id, provider);
  logAppsflyerAccountCreatedSuccessfully(created.id);
  const outcome = here() ? await login({ email, password, provider, oid, accessToken }, true, here) : 'left';
  if (outcome === 'left') showShortToast(translate('toastMessages').accountCreated);
  // The account is there: sent once more, the form would only hear that its address is taken.
  else if (outcome !== 'success') here()?.replace('Login', { email });
  return true;
}
