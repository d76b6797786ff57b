import { type NewUser, requestSignUp } from '@/api/account';
import {
  logAccountCreatedSuccessfully,
  logAppsflyerAccountCreatedSuccessfully,
} from '@/messaging/analytics/account-events';
import { rememberPlace } from '@/routes/place';

import { login } from './sign-in';

/** Creates the account and signs in to it. False, after an alert, when there is no account. */
export async function signUp(user: NewUser): Promise<boolean> {
  const here = rememberPlace();
  const created = await requestSignUp(user);
  if (!created) return false;
  const { email, password, provider, oid, accessToken } = user;
  logAccountCreatedSuccessfully(created.id, provider);
  logAppsflyerAccountCreatedSuccessfully(created.id);
  const outcome = await login({ email, password, provider, oid, accessToken }, true);
  // The account is there: sent once more, the form would only hear that its address is taken.
  if (outcome !== 'success') here()?.replace('Login', { email });
  return true;
}
