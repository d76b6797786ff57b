import { ALERT_CONTEXTS } from '@/alerts/alert-contexts';
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { type Credentials, requestSignIn, type SignInRefusal } from '@/api/account';
import { initAmplitude, logLoggedInSuccessfully } from '@/messaging/analytics/account-events';
import type { User } from '@/models/member';
import { titlesReverseCapitalize } from '@/models/roles';
import { removeItem, saveToAsyncStorage, setItem } from '@/platform/storage';
import { signInToChat, signOutOfChat } from '@/platform/support-chat';
import { fromAnywhere, type Place } from '@/routes/place';
import { setLandingLoader } from '@/store/landing-loader';
import { persistor, store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { beginSignIn } from './begin-sign-in';

async function registerForSupport({ id, email, first_name, visible, official_account, title }: User) {
  // The chat takes nobody while it still holds someone, such as the person whose app ended before they had left it.
  await signOutOfChat().catch(() => undefined);
  await signInToChat({
    email,
    userId: String(id),
    name: first_name,
    customAttributes: {
      hidden: !visible,
      verified: Boolean(official_account),
      role: titlesReverseCapitalize[Number(title)] ?? null,
    },
  }).catch(() => undefined);
}

/** The token comes last: it is what makes a session. */
async function storeSession(user: User) {
  try {
    await saveToAsyncStorage('userData', user);
    await setItem('token', user.token ?? '');
  } catch (error) {
    await removeItem('userData').catch(() => undefined);
    throw error;
  }
}

async function beginSession(user: User, provider: Credentials['provider'], fromSignup: boolean) {
  await storeSession(user);
  void registerForSupport(user);
  store.dispatch(setUserData(user));
  // The store writes a little later, and the person may be gone by then.
  await persistor.flush();
  initAmplitude(user);
  logLoggedInSuccessfully(provider);
  if (!fromSignup) return fromAnywhere.navigate('Home', { fromLogin: true });
  const params = { provider, fromSignup: true, backButton: false };
  fromAnywhere.navigateWithoutBackAction('Questionnaire', params);
}

/**
 * Signs in and opens Home, or the questionnaire for someone who has just signed up. Alerts tell what went wrong;
 * the login screen also wants to know. Nothing comes of a sign-in that was left meanwhile, nor of its refusal.
 */
export async function login(
  credentials: Credentials,
  fromSignup = false,
  here: Place = beginSignIn(),
): Promise<'success' | 'left' | SignInRefusal> {
  try {
    const { user, refusal } = await requestSignIn(credentials, () => Boolean(here()));
    if (!here()) return 'left';
    if (!user) return refusal;
    await beginSession(user, credentials.provider, fromSignup);
    return 'success';
  } catch {
    showSomeErrorHappenedAlert(ALERT_CONTEXTS.LOGIN_CATCH);
    return false;
  } finally {
    store.dispatch(setLandingLoader(false));
  }
}
