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
  // The chat refuses a sign-in while another user is signed in, for example if the app was closed during a sign-out.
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

/** The token is stored last, because it marks a valid session. */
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
  // The store persists with a delay, and the app may be closed before.
  await persistor.flush();
  initAmplitude(user);
  logLoggedInSuccessfully(provider);
  if (!fromSignup) return fromAnywhere.navigate('Home', { fromLogin: true });
  const params = { provider, fromSignup: true, backButton: false };
  fromAnywhere.navigateWithoutBackAction('Questionnaire', params);
}

/**
 * Signs in and opens Home, or the questionnaire after a sign-up. Errors are shown in alerts, and also returned for
 * the login screen. If the user has left the page or started another sign-in, the response is ignored.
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
