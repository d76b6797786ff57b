import { appleAuth, appleAuthAndroid } from '@invertase/react-native-apple-authentication';
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { randomUUID } from 'expo-crypto';
import { Platform } from 'react-native';
import {
  AccessToken,
  GraphRequest,
  GraphRequestManager,
  LoginManager,
  Settings,
} from 'react-native-fbsdk-next';
import { PERMISSIONS, request, RESULTS } from 'react-native-permissions';

import { readIdentityToken } from './identity-token';
import type { AppleAccount, AppleWebClient, FacebookAnswer, GoogleClient, SocialAccount } from './index';

export type { AppleAccount, AppleWebClient, FacebookAnswer, GoogleClient, SocialAccount };

/**
 * On iOS, without the tracking permission, Facebook returns a limited token that works neither for reading the
 * profile nor for signing in.
 */
async function mayTrack(): Promise<boolean> {
  if (Platform.OS !== 'ios') return true;
  const isAllowed = (await request(PERMISSIONS.IOS.APP_TRACKING_TRANSPARENCY)) === RESULTS.GRANTED;
  // Before iOS 17 the SDK reads the permission only from this setting.
  await Settings.setAdvertiserTrackingEnabled(isAllowed);
  return isAllowed;
}

export async function openFacebookLogin(): Promise<FacebookAnswer> {
  // Signs out first, so that people can choose another account.
  LoginManager.logOut();
  if (!(await mayTrack())) return 'needsTracking';
  const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
  return isCancelled ? 'declined' : 'agreed';
}

interface FacebookProfile {
  id: string;
  email?: string;
  first_name?: string;
  last_name?: string;
}

const FACEBOOK_PROFILE = '/me?fields=id,last_name,first_name,email';

export async function readFacebookAccount(): Promise<SocialAccount> {
  const token = await AccessToken.getCurrentAccessToken();
  if (!token) throw new Error('Nobody has signed in with Facebook');
  const profile = await new Promise<FacebookProfile>((resolve, reject) => {
    const request = new GraphRequest(FACEBOOK_PROFILE, undefined, (error, result) =>
      error ? reject(error) : resolve(result as unknown as FacebookProfile),
    );
    new GraphRequestManager().addRequest(request).start();
  });
  const { id, email, first_name, last_name } = profile;
  return { oid: id, email, firstName: first_name, lastName: last_name, accessToken: token.accessToken };
}

export async function askGoogle(client: GoogleClient): Promise<SocialAccount | undefined> {
  GoogleSignin.configure(client);
  await GoogleSignin.hasPlayServices();
  // Android would sign in the last account again, without a question. Succeeds also when nobody is signed in.
  await GoogleSignin.signOut();
  const answer = await GoogleSignin.signIn();
  if (answer.type === 'cancelled') return undefined;
  const { accessToken } = await GoogleSignin.getTokens();
  const { id, email, givenName, familyName } = answer.data.user;
  return {
    oid: id,
    email,
    firstName: givenName ?? undefined,
    lastName: familyName ?? undefined,
    accessToken,
  };
}

async function askAppleOnIOS(): Promise<AppleAccount> {
  const { user, email, fullName, authorizationCode, identityToken } = await appleAuth.performRequest({
    requestedOperation: appleAuth.Operation.LOGIN,
    requestedScopes: [appleAuth.Scope.FULL_NAME, appleAuth.Scope.EMAIL],
  });
  return {
    oid: user,
    email: email ?? undefined,
    firstName: fullName?.givenName ?? undefined,
    lastName: fullName?.familyName ?? undefined,
    accessToken: authorizationCode ?? '',
    identityToken: identityToken ?? undefined,
  };
}

/** Apple has no SDK for Android: the sign-in runs in a web page and returns through a page of the service. */
async function askAppleOnAndroid(client: AppleWebClient): Promise<AppleAccount | undefined> {
  const state = randomUUID();
  appleAuthAndroid.configure({
    ...client,
    responseType: appleAuthAndroid.ResponseType.ALL,
    scope: appleAuthAndroid.Scope.ALL,
    nonce: randomUUID(),
    state,
  });
  const answer = await appleAuthAndroid.signIn();
  if (!answer) return undefined;
  if (answer.state !== state) throw new Error('This answer belongs to another sign-in');
  const { user, code, id_token: identityToken } = answer;
  const { sub = '', email } = readIdentityToken(identityToken);
  return {
    oid: sub,
    email: user?.email && email,
    firstName: user?.name?.firstName,
    lastName: user?.name?.lastName,
    accessToken: code,
    identityToken,
  };
}

type AppleError = Partial<Error> & { code?: string };

/** Whether the user or Apple ended the sign-in, as far as the error tells. */
function isStopped({ code, message }: AppleError): boolean {
  const { NOT_CONFIGURED, SIGNIN_FAILED, SIGNIN_CANCELLED } = appleAuthAndroid.Error;
  const known: (string | undefined)[] = [NOT_CONFIGURED, SIGNIN_FAILED, SIGNIN_CANCELLED];
  return !message || known.includes(message) || known.includes(code);
}

export const askApple = (client: AppleWebClient): Promise<AppleAccount | 'stopped' | undefined> =>
  Platform.OS === 'ios'
    ? askAppleOnIOS().catch(() => 'stopped' as const)
    : askAppleOnAndroid(client).catch((error: AppleError) => {
        if (isStopped(error)) return 'stopped';
        throw error;
      });
