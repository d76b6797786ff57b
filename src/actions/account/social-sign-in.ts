/** Sign-in with accounts of other providers. The results are shown in screens and alerts, not returned. */
import { ALERT_CONTEXTS } from '@/alerts/alert-contexts';
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { isEmailAvailable } from '@/api/account';
import { externalSignIn, getSocialProfile, isSocialUserExisting } from '@/api/social-accounts';
import { PROD_API } from '@/environment/environment';
import { APPLE_WEB_CLIENT_ID, GOOGLE_SIGN_IN } from '@/environment/settings';
import { logAttemptSocialConnect } from '@/messaging/analytics/account-events';
import type { SocialProvider } from '@/models/registration';
import {
  type AppleAccount,
  askApple,
  askGoogle,
  openFacebookLogin,
  readFacebookAccount,
  type SocialAccount,
} from '@/platform/social-sign-in';
import { readIdentityToken } from '@/platform/social-sign-in/identity-token';
import { getFromAsyncStorage, saveToAsyncStorage } from '@/platform/storage';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import type { Place } from '@/routes/place';
import { setLandingLoader } from '@/store/landing-loader';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { isIOS } from '@/theme/metrics';

import { beginSignIn } from './begin-sign-in';
import { login } from './sign-in';

const showLoader = (isShown: boolean) => store.dispatch(setLandingLoader(isShown));

function sendToEmailSignIn(reason: string, email?: string) {
  const { pleaseNote, loginWithEmail, close } = translate('alerts');
  systemAlert(pleaseNote, reason, [
    { text: loginWithEmail, onPress: () => NavigationService.navigate('Login', { email }) },
    { text: close },
  ]);
}

/** If an account with this e-mail address exists, offers to sign in with it instead of creating a second one. */
async function shouldSocialUserProceedToSignup(here: Place, email?: string): Promise<boolean> {
  const isAvailable = !email || (await isEmailAvailable(email));
  if (isAvailable === false && here()) sendToEmailSignIn(translate('alerts').socialLoginAccountExists, email);
  return Boolean(isAvailable);
}

async function proceedToSignup(provider: SocialProvider, account: SocialAccount, here: Place) {
  const { email, oid, firstName, lastName, accessToken } = account;
  if (!(await shouldSocialUserProceedToSignup(here, email))) return;
  // Each sign-up screen passes these on to the next.
  here()?.navigate('SignUpSurveyRoleType', {
    email,
    password: null,
    provider,
    oid,
    lname: lastName,
    fname: firstName,
    accessToken,
  });
}

async function signIn(provider: SocialProvider, { email, oid, accessToken }: SocialAccount, here: Place) {
  const result = await login({ email, password: null, provider, oid, accessToken }, false, here);
  // Only the e-mail sign-in has a field for the two-factor code.
  if (result === '2FA') sendToEmailSignIn(translate('alerts').socialLoginNeedsCode, email);
}

/** Signs in existing users and starts the sign-up for new ones. Does nothing if the request fails. */
async function continueWith(provider: SocialProvider, account: SocialAccount, here: Place) {
  const exists = await isSocialUserExisting(provider, account.oid);
  if (exists) await signIn(provider, account, here);
  if (exists === false) await proceedToSignup(provider, account, here);
}

export async function loginWithFacebook(origin: string): Promise<void> {
  logAttemptSocialConnect('facebook', origin);
  const here = beginSignIn();
  try {
    const answer = await openFacebookLogin();
    if (answer === 'needsTracking') sendToEmailSignIn(translate('alerts').socialLoginNeedsTracking);
    if (answer !== 'agreed') return;
    showLoader(true);
    await continueWith('facebook', await readFacebookAccount(), here);
  } catch {
    // The provider has already shown the error.
  } finally {
    showLoader(false);
  }
}

export async function loginWithGoogle(origin: string): Promise<void> {
  logAttemptSocialConnect('google', origin);
  const here = beginSignIn();
  showLoader(true);
  try {
    const account = await askGoogle(GOOGLE_SIGN_IN);
    if (account) await continueWith('google', account, here);
  } catch {
    // The provider has already shown the error.
  } finally {
    showLoader(false);
  }
}

const APPLE_WEB_CLIENT = {
  clientId: APPLE_WEB_CLIENT_ID,
  // Apple accepts only this registered URL, in every environment.
  redirectUri: `${PROD_API}/users/ExternalAuthRedirect`,
};

/** Apple sends the name and the e-mail address only once, so they are stored for later sign-ins on this device. */
interface AppleRecord {
  email?: string;
  familyName?: string;
  givenName?: string;
  identityToken?: string;
}

async function completeAppleAccount(account: AppleAccount): Promise<AppleAccount> {
  const { oid, email, lastName, firstName, identityToken } = account;
  const key = `appleUserData_${oid}`;
  if (email) {
    const record: AppleRecord = { email, familyName: lastName, givenName: firstName, identityToken };
    await saveToAsyncStorage(key, record);
    return account;
  }
  const stored = await getFromAsyncStorage<AppleRecord>(key);
  const token = identityToken ?? stored?.identityToken;
  return {
    ...account,
    email: stored?.email ?? readIdentityToken(token).email,
    lastName: stored?.familyName,
    firstName: stored?.givenName,
  };
}

/** Completes the account with data that the service gets from Apple; undefined if that fails. */
async function askServiceForProfile(account: AppleAccount): Promise<AppleAccount | undefined> {
  const { oid, accessToken: code, firstName, lastName } = account;
  const identity = { provider: 'apple', oid, code } as const;
  if (lastName) {
    await externalSignIn({ ...identity, firstName, lastName });
    return account;
  }
  const signedIn = await externalSignIn(identity);
  const profile = signedIn && (await getSocialProfile('apple', oid, signedIn.refresh_token));
  if (!profile) return undefined;
  const { email, given_name, family_name } = profile;
  return { ...account, email, firstName: given_name, lastName: family_name };
}

async function signInWithApple(account: AppleAccount, here: Place) {
  const exists = await isSocialUserExisting('apple', account.oid);
  if (exists) await signIn('apple', account, here);
  if (exists !== false || !here()) return;
  if (!account.email) return sayThatAppleFailed();
  const complete = await askServiceForProfile(account);
  if (complete) await proceedToSignup('apple', complete, here);
}

const sayThatAppleFailed = () => systemAlert(translate('alerts').oops, translate('alerts').appleAlert);

export async function loginWithApple(origin: string): Promise<void> {
  logAttemptSocialConnect('apple', origin);
  const here = beginSignIn();
  // On other systems Apple's page covers the app.
  if (isIOS) showLoader(true);
  try {
    const account = await askApple(APPLE_WEB_CLIENT);
    if (!account) sayThatAppleFailed();
    else if (account !== 'stopped') await signInWithApple(await completeAppleAccount(account), here);
  } catch {
    if (!isIOS) showSomeErrorHappenedAlert(ALERT_CONTEXTS.LOGIN_WITH_APPLE_ON_ANDROID);
  } finally {
    showLoader(false);
  }
}
