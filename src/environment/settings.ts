/**
 * Every host, key and id that differs between deployments. Each can be set at build time by its EXPO_PUBLIC_
 * variable; the defaults use the local service as the production environment.
 */
import { localOrigin } from './local-origin';

// The bundler replaces these expressions by their values, so each variable must be written out in full.

/** Serves everything of production that has no setting of its own. */
const webOrigin = process.env.EXPO_PUBLIC_WEB_ORIGIN ?? localOrigin;

/** The web origins of the environments, without a trailing "/". */
export const WEB_ORIGINS = {
  prod: webOrigin,
  pre: process.env.EXPO_PUBLIC_PRE_WEB_ORIGIN ?? 'https://orvo-pre.example',
  dev: process.env.EXPO_PUBLIC_DEV_WEB_ORIGIN ?? 'https://orvo-dev.example',
};

/** The host of each environment's videos and pictures, and the CDN that serves them if it fails. */
export const MEDIA_ORIGINS = {
  prod: {
    media: process.env.EXPO_PUBLIC_MEDIA_ORIGIN ?? webOrigin,
    cdn: process.env.EXPO_PUBLIC_CDN_ORIGIN ?? webOrigin.replace('localhost', '127.0.0.1'),
  },
  pre: {
    media: process.env.EXPO_PUBLIC_PRE_MEDIA_ORIGIN ?? 'https://media.orvo-pre.example',
    cdn: process.env.EXPO_PUBLIC_PRE_CDN_ORIGIN ?? 'https://cdn.orvo-pre.example',
  },
  dev: {
    media: process.env.EXPO_PUBLIC_DEV_MEDIA_ORIGIN ?? 'https://media.orvo-dev.example',
    cdn: process.env.EXPO_PUBLIC_DEV_CDN_ORIGIN ?? 'https://cdn.orvo-dev.example',
  },
};

/** Further hosts with the same pages as production; links to them open in the app, too. */
export const SITE_HOSTS = (process.env.EXPO_PUBLIC_SITE_HOSTS ?? 'pre.orvo.example,dev.orvo.example').split(
  ',',
);

/** The service's public site, the same for every environment. */
export const PUBLIC_SITE_ORIGIN = process.env.EXPO_PUBLIC_PUBLIC_SITE_ORIGIN ?? webOrigin;

/** The domain as printed on posters and in QR codes, without a scheme. */
export const BARE_WEB_DOMAIN = process.env.EXPO_PUBLIC_BARE_WEB_DOMAIN ?? 'orvo.example';

/** The host that publishes the list of further deployments. */
export const BRANCH_LIST_ORIGIN = process.env.EXPO_PUBLIC_BRANCH_LIST_ORIGIN ?? webOrigin;

/** The folder of the published JSON files, which define the layout of several screens. */
export const PUBLISHED_FILES_URL = process.env.EXPO_PUBLIC_PUBLISHED_FILES_URL ?? `${webOrigin}/published`;

/** Returns a picture for each number appended to it. */
export const RANDOM_PICTURES_URL =
  process.env.EXPO_PUBLIC_RANDOM_PICTURES_URL ?? `${webOrigin}/pictures/random/`;

/** The URL for uploaded pictures; "{bucket}" is replaced by the name that the service returns. */
export const UPLOAD_URL = process.env.EXPO_PUBLIC_UPLOAD_URL ?? `${webOrigin}/storage/{bucket}`;

/** The contact form for companies, on an outside service. */
export const ENTERPRISE_CONTACT_URL =
  process.env.EXPO_PUBLIC_ENTERPRISE_CONTACT_URL ?? `${webOrigin}/enterprise`;

export const HELP_CENTER_URL = process.env.EXPO_PUBLIC_HELP_CENTER_URL ?? `${webOrigin}/en/`;

/** The service's profiles on social networks: the ids for their apps, and the web pages. */
export const SOCIAL_PROFILES = {
  instagram: {
    name: process.env.EXPO_PUBLIC_INSTAGRAM_NAME ?? 'orvo.art',
    page: process.env.EXPO_PUBLIC_INSTAGRAM_URL ?? `${webOrigin}/profiles/instagram`,
  },
  facebook: {
    id: process.env.EXPO_PUBLIC_FACEBOOK_ID ?? '0',
    page: process.env.EXPO_PUBLIC_FACEBOOK_URL ?? `${webOrigin}/profiles/facebook`,
  },
  twitter: {
    name: process.env.EXPO_PUBLIC_TWITTER_NAME ?? 'orvo_art',
    page: process.env.EXPO_PUBLIC_TWITTER_URL ?? `${webOrigin}/profiles/twitter`,
  },
};

/** In pages of this host, going back closes the page instead of using its history. */
export const FACEBOOK_HOST = process.env.EXPO_PUBLIC_FACEBOOK_HOST ?? 'www.facebook.com';

export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@orvo.example';

/** Comma-separated ids of the users who may choose the layout of Home. */
export const PRIVILEGED_USERS = (process.env.EXPO_PUBLIC_PRIVILEGED_USERS ?? '').split(',');

/** The project keys of the analytics service. */
export const PROD_ANALYTICS_KEY =
  process.env.EXPO_PUBLIC_PROD_ANALYTICS_KEY ?? '00000000000000000000000000000001';
export const DEV_ANALYTICS_KEY =
  process.env.EXPO_PUBLIC_DEV_ANALYTICS_KEY ?? '00000000000000000000000000000002';

export const CRASH_REPORTS_DSN =
  process.env.EXPO_PUBLIC_CRASH_REPORTS_DSN ?? 'https://0000000000000000@crash-reports.orvo.example/1';

export const ATTRIBUTION = {
  developerKey: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY ?? '0000000000000000000000',
  /** The app's id in the App Store. */
  storeId: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '0000000000',
};

/** The hosts of the attribution service's short links for this app. */
export const ATTRIBUTION_LINK_HOSTS = (
  process.env.EXPO_PUBLIC_ATTRIBUTION_LINK_HOSTS ??
  'orvo.links.example,orvo-art.links.example,go.orvo.example,open.orvo.example'
).split(',');

export const GOOGLE_SIGN_IN = {
  webClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? '0-web.apps.googleusercontent.com',
  iosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? '0-ios.apps.googleusercontent.com',
};

/** This app's client id at Apple for sign-ins through a web page, as on Android. */
export const APPLE_WEB_CLIENT_ID = process.env.EXPO_PUBLIC_APPLE_WEB_CLIENT_ID ?? 'com.orvo.web';
