import { confirmEmail } from '@/api/profile';
import { resolveAttributionLink } from '@/platform/attribution';
import { getItem, setItem } from '@/platform/storage';
import { systemAlert } from '@/platform/system-alert';
import { isAnyPageHeld } from '@/routes/held-pages';
import { NavigationService } from '@/routes/navigation-service';
import { fromAnywhere, isInAuthArea, isSigningIn } from '@/routes/place';
import type { DeviceParams } from '@/routes/route-params';
import { isForYouLayout } from '@/store/for-you-layout';
import { store } from '@/store/store';
import { setCollapsed, setFullscreen } from '@/store/video-player';
import { translate } from '@/strings/translate';

import { APP_SCHEME, decodeName, maskSecrets, readAppLink, type AppLink } from './app-link';
import {
  isOwnAddress,
  isPrivateShare,
  openArtworkLink,
  openChannelLink,
  openMemberLink,
} from './content-links';
import { follow, watchLink } from './followed';
import { HOME_FIRST_ROUTES } from './home-first-routes';
import { tvDeeplinkHandler } from './tv-login';
import { isAttributionLink, PAIRING_PAGES } from './universal-links';

/** Storage key of the link that Home opens once the person has signed in. */
export const PENDING_LINK = 'url';
/** Storage key of the last link, for the developer menu. */
export const LAST_LINK = 'appLaunchUrl';

const UPLOAD_DONE = ['portfolio', 'vault'].map((from) => `${APP_SCHEME}uploadDone?from=${from}`);
/** The in-app browser handles this one itself. */
const REFRESH_BROWSER = `${APP_SCHEME}refreshInnerBrowser`;
const PAIRING_DELAY = 500;

const CONTENT_PAGES = { member: openMemberLink, artwork: openArtworkLink, channel: openChannelLink };
const isContentPage = (page: string): page is keyof typeof CONTENT_PAGES =>
  Object.hasOwn(CONTENT_PAGES, page);

/** Whether the link's page also opens above the last steps of a sign-up. All others would end it half-way. */
const opensAnywhere = (appLink: AppLink, link: string) =>
  isContentPage(appLink.page) && !isPrivateShare(link) && !isOwnAddress(appLink);

/** Collapses the player, so that the page of a link is visible. */
export function hideVideo() {
  store.dispatch(setFullscreen(false));
  store.dispatch(setCollapsed(true));
}

const isResetLink = ({ page, query }: AppLink) =>
  page.endsWith('reset') && query.some(([key]) => key === 'code');

function openPasswordReset({ query }: AppLink) {
  const { code, email } = Object.fromEntries(query);
  if (!code || !email) return systemAlert('Wrong reset URL');
  fromAnywhere.navigateWithDeeplink('UpdatePass', {
    resetParams: { code, email },
    from: translate('buttons').back,
  });
}

function openPairing({ query }: AppLink) {
  const deviceParams: DeviceParams = Object.fromEntries(query);
  const { deviceName } = deviceParams;
  if (deviceName) deviceParams.deviceName = decodeName(deviceName, decodeURI);
  setTimeout(() => fromAnywhere.navigateWithDeeplink('AddDisplay', { deviceParams }), PAIRING_DELAY);
}

interface LinkOrigin {
  /** Home opens the link right after the sign-up. */
  fromSignup?: boolean;
  /** Just scanned with the app's own camera. */
  isScanned?: boolean;
  /** Whether a signed-out visitor has left the page where they followed the link, if it has waited since. */
  hasGoneOn?: () => boolean;
}

async function openLink(link: string, { fromSignup = false, isScanned = false }: LinkOrigin) {
  const isOver = watchLink();
  hideVideo();
  // Failure ignored: a full device must still open links.
  await setItem(LAST_LINK, maskSecrets(link)).catch(() => undefined);
  if (isAttributionLink(link)) return resolveAttributionLink(link);
  if (link === REFRESH_BROWSER) return;

  const isSignedIn = !!(await getItem('token'));
  if (UPLOAD_DONE.includes(link)) {
    return isSignedIn
      ? fromAnywhere.navigate('MyArea', { action: 'update' })
      : fromAnywhere.navigate('Landing');
  }

  const appLink = readAppLink(link);
  if (!appLink) return;
  if (isResetLink(appLink)) return openPasswordReset(appLink);
  const leaveToHome = () => setItem(PENDING_LINK, link).catch(() => undefined);
  if (!isSignedIn) await leaveToHome();

  if (link.startsWith(`${APP_SCHEME}loginOnTV`)) return tvDeeplinkHandler(link, isScanned);
  if (link.includes('confirmEmail')) return confirmEmail(link);

  const { page } = appLink;
  const isSigningUp = isSignedIn && isInAuthArea();
  if (isSigningUp && !opensAnywhere(appLink, link)) return leaveToHome();
  if (/deleteAccount|delete-account/.test(link)) {
    if (isSignedIn) fromAnywhere.navigate('DeleteAccount');
    return;
  }
  if (isOver()) return;
  if (isContentPage(page)) {
    const current = NavigationService.getCurrentRoute()?.routeName;
    const isHomeFirst = isSignedIn && !isSigningUp && !isAnyPageHeld() && HOME_FIRST_ROUTES.has(current);
    if (isHomeFirst) fromAnywhere.navigate('Home', { fromDeeplink: true });
    return CONTENT_PAGES[page](appLink, link, isSignedIn);
  }
  if (!isSignedIn) return isSigningIn() ? undefined : fromAnywhere.navigateWithDeeplink('Landing');
  // After the sign-up, the screen that says "ready to play" takes the pending link and pairs the display.
  if (PAIRING_PAGES.includes(page) && !(fromSignup && isForYouLayout())) openPairing(appLink);
}

/**
 * Opens a link: one with the app's own scheme, of the service's web hosts, or a short link. A link that can't
 * be read opens nothing.
 */
export const deepLinkHandler = (link: string, origin: LinkOrigin = {}): Promise<void> =>
  follow(() => openLink(link, origin), origin.hasGoneOn);
