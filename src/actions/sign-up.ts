import { type NewUser, requestSignUp } from '@/api/account';
import {
  logAccountCreatedSuccessfully,
  logAppsflyerAccountCreatedSuccessfully,
} from '@/messaging/analytics/account-events';

import { login } from './sign-in';

/** Creates the account and signs in to it. False, after an alert, when there is no account. */
export async function signUp(user: NewUser): Promise<boolean> {
  const created = await requestSignUp(user);
  if (!created) return false;
  const { email, password, provider, oid, accessToken } = user;
  logAccountCreatedSuccessfully(created.id, provider);
  logAppsflyerAccountCreatedSuccessfully(created.id);
  await login({ email, password, provider, oid, accessToken }, true);
  return true;
}
