/** Calls for signing in with an account of another provider. None of them throws. */
import { ALERT_CONTEXTS, type AlertContext } from '@/alerts/alert-contexts';
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import type { SocialProvider } from '@/models/registration';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { isIOS } from '@/theme/metrics';

import { send } from './account';
import type { Fields } from './form';

/** Except on iOS, people sign in to Apple on a web page, which the service verifies differently. */
const viewOf = (provider: SocialProvider) => (provider === 'apple' && !isIOS ? 'web' : undefined);

async function ask<Body>(path: string, fields: Fields, context: AlertContext) {
  try {
    return await send<Body>(path, fields);
  } catch {
    showSomeErrorHappenedAlert(context);
    return undefined;
  }
}

/** Whether this person already has an account; undefined on failure. */
export async function isSocialUserExisting(
  provider: SocialProvider,
  oid: string,
): Promise<boolean | undefined> {
  const context = ALERT_CONTEXTS.IS_SOCIAL_USER_EXISTING;
  const fields = { provider, oid };
  const answer = await ask<{ status?: number }>('/users/getSocialProfileStatus', fields, context);
  if (answer?.status !== 200) return undefined;
  return new Map([
    [1, true],
    [0, false],
  ]).get(answer.body.status ?? -1);
}

interface ExternalSignIn {
  provider: SocialProvider;
  oid: string;
  code: string;
  firstName?: string;
  lastName?: string;
}

/** Has the service exchange the provider's code for a profile with a refresh token. */
export async function externalSignIn({ provider, oid, code, firstName, lastName }: ExternalSignIn) {
  const answer = await ask<{ data?: { profile?: { refresh_token: string } } }>(
    '/users/externalSignIn',
    { provider, oid, code, view: viewOf(provider), action: 'profile', firstName, lastName },
    ALERT_CONTEXTS.EXTERNAL_SIGN_IN,
  );
  const { message, data } = answer?.body ?? {};
  if (message?.type === 'error') systemAlert(translate('alerts').oops, message.text);
  return data?.profile;
}

export interface SocialProfile {
  family_name?: string;
  given_name?: string;
  email?: string;
}

export async function getSocialProfile(provider: SocialProvider, oid: string, refreshToken: string) {
  const answer = await ask<{ data?: SocialProfile }>(
    '/users/getSocialProfiles',
    { provider, oid, refreshToken, view: viewOf(provider) },
    ALERT_CONTEXTS.GET_SOCIAL_PROFILE,
  );
  return answer?.body.data;
}
