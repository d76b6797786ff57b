/** Landing, signing up and in, and the guide for newcomers. */
import type { User } from '@/models/member';
import { titlesReverseCapitalize } from '@/models/roles';
import { changeUserProperties, setAnalyticsUser, type EventProperties } from '@/platform/analytics';
import { logAttributionEvent } from '@/platform/attribution';

import { today } from './dates';
import { logAnalyticsEvent } from './log-analytics-event';
import {
  ANALYTICS_AUTH_PROVIDERS,
  ANALYTICS_EVENTS as EVENT,
  ANALYTICS_EVENTS_PROPERTIES as PROPERTY,
  ANALYTICS_USER_PROPERTIES as USER,
  AUTH_PROVIDERS,
} from './names';
import { transformBoolean } from './payloads';

/**
 * The keys of the provider table, not the names that are reported; the functions below look those
 * names up.
 */
export type AuthProvider = keyof typeof ANALYTICS_AUTH_PROVIDERS;

/** Assigns all further events to this person. */
export function initAmplitude({ id, country, titles, featured }: Partial<User>): void {
  // A record without titles is incomplete; the whole one follows.
  if (!id || !titles) return;
  // The person is set before the properties, which are meant for them and not for whoever was set
  // before.
  setAnalyticsUser(String(id));
  // Only the first title is reported. An empty list passes the check above, as it is truthy, and
  // then finds no title.
  changeUserProperties({
    set: {
      [USER.ORVO_ID]: id,
      [USER.COUNTRY]: country,
      [USER.USER_TITLE]: titlesReverseCapitalize[Number(titles[0])],
      [USER.USER_FEATURED]: transformBoolean(featured),
    },
  });
}

/** `progress` is the furthest page of the landing screen, counted from 1. */
export function logActOnPVPScreen(action: string, progress: number, seconds: number): void {
  logAnalyticsEvent(EVENT.ACT_ON_PVP_SCREEN, {
    [PROPERTY.ACTION]: action,
    [PROPERTY.PROGRESS]: progress,
    [PROPERTY.DURATION]: seconds,
  });
}

/**
 * Carries nothing but the platform, which `logAnalyticsEvent` adds to each event.
 */
export function logSignUp(): void {
  logAnalyticsEvent(EVENT.SIGN_UP);
}

export function logAttemptSocialConnect(provider: AuthProvider, origin: string): void {
  logAnalyticsEvent(EVENT.ATTEMPT_SOCIAL_CONNECT, {
    [PROPERTY.ACCOUNT]: ANALYTICS_AUTH_PROVIDERS[provider],
    [PROPERTY.ORIGIN]: origin,
  });
}

interface SignUpStep {
  action: string;
  screenName: string;
  account?: string;
}

/** `choice` is what the person chose in this step, as "Origin". */
export function logActOnSignUp(
  { action, screenName, account }: SignUpStep,
  choice: EventProperties = {},
): void {
  // `choice` is spread last, so it wins where it has the same key as one of the three properties
  // above it.
  logAnalyticsEvent(EVENT.ACT_ON_SIGN_UP, {
    [PROPERTY.ACTION]: action,
    [PROPERTY.SCREEN_NAME]: screenName,
    [PROPERTY.ACCOUNT]: account,
    ...choice,
  });
}

export function logAccountCreatedSuccessfully(
  userId: User['id'],
  provider: AuthProvider = AUTH_PROVIDERS.EMAIL,
): void {
  // Compares `provider` with each of the four below, so the flags that do not apply are set to
  // "False" and not left out. With the default provider, email is "True" and the other three are
  // "False".
  const isConnected = (other: AuthProvider) => transformBoolean(provider === other);
  changeUserProperties({
    set: {
      [USER.IS_APPLE_CONNECTED]: isConnected(AUTH_PROVIDERS.APPLE),
      [USER.IS_GOOGLE_CONNECTED]: isConnected(AUTH_PROVIDERS.GOOGLE),
      [USER.IS_FACEBOOK_CONNECTED]: isConnected(AUTH_PROVIDERS.FACEBOOK),
      [USER.IS_EMAIL_CONNECTED]: isConnected(AUTH_PROVIDERS.EMAIL),
      [USER.ACCOUNT_CREATION_DATE]: today(),
      [USER.ORVO_ID]: userId,
    },
  });
  // The id goes out twice, as a property of the person above and as one of this event.
  logAnalyticsEvent(EVENT.ACCOUNT_CREATED_SUCCESFULLY, {
    [PROPERTY.ORVO_ID]: userId,
    [PROPERTY.ACCOUNT]: ANALYTICS_AUTH_PROVIDERS[provider],
  });
}

/** The same, for the attribution service. */
export function logAppsflyerAccountCreatedSuccessfully(userId: User['id']): void {
  // Goes straight to the attribution service, past `logAnalyticsEvent`, so it has no product
  // platform and changes no user properties.
  logAttributionEvent(EVENT.ACCOUNT_CREATED_SUCCESFULLY, { [PROPERTY.ORVO_ID]: userId });
}

/**
 * A call without a provider counts as a login by email. The date is overwritten at each login, so
 * the person's properties hold the latest one only.
 */
export function logLoggedInSuccessfully(provider: AuthProvider = AUTH_PROVIDERS.EMAIL): void {
  changeUserProperties({ set: { [USER.LAST_LOGGED_IN_DATE]: today() } });
  logAnalyticsEvent(EVENT.LOGGED_IN_SUCCESSFULLY, {
    [PROPERTY.ACCOUNT]: ANALYTICS_AUTH_PROVIDERS[provider],
  });
}

export function logViewGetStartedDialog(origin: string): void {
  logAnalyticsEvent(EVENT.VIEW_GET_STARTED_DIALOG, { [PROPERTY.ORIGIN]: origin });
}

interface GetStartedStep {
  action: string;
  /** The page, counted from 1. */
  position: number;
  /** The furthest page reached, in per cent of all. */
  progress: number;
}

export function logActOnGetStarted({ action, position, progress }: GetStartedStep): void {
  // The progress belongs to the person and the position to the event. Two of three pages, 66.67,
  // are stored as the text "67". `set` replaces the last value, so the caller must pass the
  // furthest progress, or the stored one would fall when people page back.
  changeUserProperties({ set: { [USER.GET_STARTED_PROGRESS]: String(Math.round(progress)) } });
  logAnalyticsEvent(EVENT.ACT_ON_GET_STARTED, { [PROPERTY.ACTION]: action, [PROPERTY.POSITION]: position });
}
