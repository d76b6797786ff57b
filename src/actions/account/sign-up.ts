import { isEmailAvailable, type NewUser, requestSignUp } from '@/api/account';
import {
  logAccountCreatedSuccessfully,
  logAppsflyerAccountCreatedSuccessfully,
} from '@/messaging/analytics/account-events';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

import { beginSignIn } from './begin-sign-in';
import { login } from './sign-in';

/** By e-mail address. The response can be lost, or come when the user has left the form and sends it again. */
const attempts = new Map<string, ReturnType<typeof requestSignUp>>();

/** Returns whether the account exists. Checks first whether an earlier attempt has created it. */
async function createAccount(user: NewUser): Promise<boolean> {
  const earlier = attempts.get(user.email);
  if (earlier && (await earlier) !== 'refused') {
    const isFree = await isEmailAvailable(user.email);
    if (!isFree) return isFree === false;
  }
  const attempt = requestSignUp(user);
  attempts.set(user.email, attempt);
  const created = await attempt;
  if (typeof created === 'string') return false;
  logAccountCreatedSuccessfully(created.id, user.provider);
  logAppsflyerAccountCreatedSuccessfully(created.id);
  return true;
}

/**
 * Creates the account and signs in. Returns false, after an alert, if the account wasn't created. If the user has
 * left the form meanwhile, they aren't signed in; a toast says that the account exists.
 */
export async function signUp(user: NewUser): Promise<boolean> {
  const here = beginSignIn();
  if (!(await createAccount(user))) return false;
  const { email, password, provider, oid, accessToken } = user;
  const outcome = here() ? await login({ email, password, provider, oid, accessToken }, true, here) : 'left';
  if (outcome === 'left') showShortToast(translate('toastMessages').accountCreated);
  // The account exists: sending the form again would only fail because the address is taken.
  else if (outcome !== 'success') here()?.replace('Login', { email });
  return true;
}
