/** Calls for signing up, signing in and out, and passwords. None of them throws, except `send`. */
import { getAPI } from '@/environment/environment';
import { SUPPORT_EMAIL } from '@/environment/settings';
import { ALERT_CONTEXTS, type AlertContext } from '@/alerts/alert-contexts';
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { countryCodesObjects } from '@/models/countries';
import type { User } from '@/models/member';
import type { SocialProvider } from '@/models/registration';
import { getUniqueId } from '@/platform/device';
import { cancelWhenLate } from '@/platform/cancel-when-late';
import { readSentJson } from '@/platform/sent-json';
import { showShortToast } from '@/platform/short-toast';
import { getItem } from '@/platform/storage';
import { systemAlert } from '@/platform/system-alert';
import { inThisSession, rememberSession } from '@/store/session';
import { translate } from '@/strings/translate';

import { type Fields, toForm } from './form';
import { get, post } from './post';
import { toErrorText } from './reply';

export interface Credentials {
  /** Absent for a returning social user whose address we don't have. */
  email?: string;
  /** Null for a social sign-in. */
  password: string | null;
  provider?: SocialProvider;
  /** The user's id at the provider. */
  oid?: string;
  /** Issued by the provider. */
  accessToken?: string;
  /** The second factor. */
  tfa_code?: string;
}

/** What a sign-up form knows of the new member. */
export interface NewUser extends Credentials {
  /** One role title, "1" to "5". */
  titles: string[];
  email: string;
  first_name: string;
  last_name?: string;
  url?: string;
  country: string;
  city?: string | null;
  state?: string;
  username?: string | null;
  organization_type?: string;
  organization_type_other?: string;
  contact_name?: string;
  contact_title?: string;
  contact_email?: string;
  /** Calling code and number, digits only. */
  contact_phone?: string;
}

/** "2FA": a second factor is wanted; "missmatch": wrong e-mail or password; false: no usable answer. */
export type SignInRefusal = '2FA' | 'missmatch' | (string & {}) | false;

export type SignInAnswer = { user: User; refusal?: undefined } | { user?: undefined; refusal: SignInRefusal };

export interface UrlAvailability {
  available?: boolean;
  /** Available alternatives to the taken one. */
  suggestions?: string[];
}

interface Reply {
  message?: { type?: string; text?: string };
}

interface Answer<Body> {
  status: number;
  body: Body & Reply;
}

/** Sends only the given fields, without those that `authFetch` adds. Rejects when the reply can't be read. */
export const send = <Body>(
  path: string,
  fields: Fields,
  headers?: Record<string, string>,
): Promise<Answer<Body>> =>
  cancelWhenLate(async (signal) => {
    const response = await fetch(getAPI() + path, { method: 'POST', body: toForm(fields), headers, signal });
    return { status: response.status, body: await readSentJson<Body & Reply>(response) };
  });

const showText = (text: string) => systemAlert(translate('alerts').oops, text);

/**
 * Asks whether an e-mail address or a name is free; one that the service refuses isn't. Without a usable reply,
 * returns undefined, and shows an alert if `isAwaited` is true.
 */
async function askWhetherFree(
  path: string,
  fields: Fields,
  context: AlertContext,
  isAwaited: () => boolean = () => true,
): Promise<UrlAvailability | undefined> {
  const answer = await inThisSession(send<UrlAvailability>(path, fields)).catch(() => undefined);
  if (answer?.status === 200) return answer.body;
  if (answer && answer.status < 500) return { available: false };
  if (isAwaited()) showSomeErrorHappenedAlert(context);
  return undefined;
}

const isFree = (answer: UrlAvailability | undefined) => answer && Boolean(answer.available);

export const isEmailAvailable = async (email: string, isAwaited?: () => boolean) =>
  isFree(
    await askWhetherFree('/users/isEmailAvailable', { email }, ALERT_CONTEXTS.IS_EMAIL_AVAILABLE, isAwaited),
  );

export const isUsernameAvailable = async (username: string, isAwaited?: () => boolean) =>
  isFree(
    await askWhetherFree(
      '/users/isUsernameAvailable',
      { username },
      ALERT_CONTEXTS.IS_USERNAME_AVAILABLE,
      isAwaited,
    ),
  );

export const isUrlAvailable = (url: string, isAwaited?: () => boolean) =>
  askWhetherFree('/users/isUrlAvailable', { url }, ALERT_CONTEXTS.IS_URL_AVAILABLE, isAwaited);

/** Asks for a reset link by e-mail. */
export async function resetPassword(email: string): Promise<boolean> {
  try {
    return (await inThisSession(send('/users/resetPassword', { email }))).status === 200;
  } catch {
    showSomeErrorHappenedAlert(ALERT_CONTEXTS.RESET_PASSWORD);
    return false;
  }
}

/** Sets a new password with the code of a reset link. Undefined without an answer: it may be set all the same. */
export async function updatePassword(
  email: string,
  pass: string,
  code: string,
): Promise<boolean | undefined> {
  try {
    const { status, body } = await inThisSession(send('/users/updateNewPassword', { email, pass, code }));
    const text = body.message?.text;
    const isUpdated = status === 200;
    if (text && isUpdated) showShortToast(text);
    else if (text) showText(text);
    return isUpdated;
  } catch {
    showSomeErrorHappenedAlert(ALERT_CONTEXTS.UPDATE_PASSWORD);
    return undefined;
  }
}

/** Requests a session; storing it is up to the caller. Alerts about failures only show while `isAwaited` is true. */
export async function requestSignIn(
  credentials: Credentials,
  isAwaited: () => boolean = () => true,
): Promise<SignInAnswer> {
  const say = (text: string | undefined, context: AlertContext) => {
    if (!isAwaited()) return;
    if (text) showText(text);
    else showSomeErrorHappenedAlert(context);
  };
  const { email, password, provider, oid, accessToken = '', tfa_code } = credentials;
  const record = { email, password, accessToken, ...(provider && { oid, provider }), tfa_code };
  try {
    const headers = { 'X-MyApiTokenHeaderPublic': await getUniqueId() };
    const { status, body } = await send<{ data?: User & { titles: string[] } }>(
      '/users/signIn',
      { json: JSON.stringify({ User: record }) },
      headers,
    );
    if (status === 200) {
      if (!body.data?.token) throw new Error('The reply has no session');
      return { user: { ...body.data, title: body.data.titles[0] } };
    }
    if (status === 412) return { refusal: '2FA' };

    const text = body.message?.text;
    say(text, ALERT_CONTEXTS.LOGIN);
    return { refusal: status === 500 && text ? 'missmatch' : text || 'error' };
  } catch {
    say(undefined, ALERT_CONTEXTS.LOGIN_CATCH);
    return { refusal: false };
  }
}

/** Tries to sign in, silently. The session isn't kept. */
export async function isPasswordInForce(email: string, password: string): Promise<boolean> {
  const { user, refusal } = await requestSignIn({ email, password }, () => false);
  return Boolean(user) || refusal === '2FA';
}

/**
 * Creates the account and returns its id. Failures show an alert and return "refused", or "unanswered" when
 * the account may have been created all the same.
 */
export async function requestSignUp(user: NewUser): Promise<{ id: number } | 'refused' | 'unanswered'> {
  // Somebody with another account may have signed in during the request.
  const isAwaited = rememberSession();
  try {
    const { status, body } = await send<{ data: { id: number }; errors?: unknown }>('/users/signUp', {
      json: JSON.stringify({ User: user }),
    });
    if (status === 200) return { id: body.data.id };
    if (body.errors) {
      if (isAwaited()) showText(`${toErrorText(body.errors)}\n Please contact ${SUPPORT_EMAIL}`);
      return 'refused';
    }
    if (isAwaited()) showSomeErrorHappenedAlert(ALERT_CONTEXTS.SIGN_UP);
  } catch {
    if (isAwaited()) showSomeErrorHappenedAlert(ALERT_CONTEXTS.SIGN_UP_CATCH);
  }
  return 'unanswered';
}

/** Only tells the service; `endSession` removes the stored session. */
export async function signOut(): Promise<void> {
  await get('/users/signOut');
}

const NO_TOKENS_FOR_TV =
  'This ENV does not support token generation. \nTokens from mobile app will be used on TV';

/** A new session token for a TV; 404 when this environment issues none, undefined without a reply. */
export async function generateTokenForTV(): Promise<string | 404 | undefined> {
  try {
    const headers = {
      'X-MyApiTokenHeader': (await getItem('token')) ?? '',
      'X-MyApiTokenHeaderPublic': await getUniqueId(),
    };
    return await cancelWhenLate(async (signal) => {
      const response = await fetch(`${getAPI()}/users/generateNewTokenForExistingUser`, {
        method: 'POST',
        body: toForm({ view: 'mobile' }),
        headers,
        signal,
      });
      if (response.status === 404) {
        systemAlert('', NO_TOKENS_FOR_TV);
        return 404;
      }
      return (await readSentJson<{ token?: string }>(response)).token;
    });
  } catch {
    // The TV then gets the phone's own token.
    return undefined;
  }
}

export interface UserLocation {
  /** A name of the sign-up's country list. */
  country?: string;
  [field: string]: unknown;
}

/** The person's location as detected by the service; empty when unknown. */
export async function getUserLocation(): Promise<UserLocation> {
  const reply = await post<{ data?: { location?: UserLocation } }>('/app/clientPreferences');
  const location = reply?.data?.location;
  if (!location) return {};
  return { ...location, country: countryCodesObjects.find(({ code }) => code === location.country)?.name };
}
