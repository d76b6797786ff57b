/** Runs once the first screen is shown: connects to the service and to outside services. */
import { refreshUser } from '@/actions/account/refresh-user';
import { setDefaultVoiceActingStyle } from '@/actions/default-voice';
import { onSessionExpired } from '@/api/auth-fetch';
import { applyEnvsList, getFullVersion, PROD_API } from '@/environment/environment';
import { DEV_ANALYTICS_KEY, PROD_ANALYTICS_KEY } from '@/environment/settings';
import { initAmplitude } from '@/messaging/analytics/account-events';
import { logInstallApp } from '@/messaging/analytics/app-events';
import { logArtworkStop, STOP_EVENT_KEY, type StopPlayingEvent } from '@/messaging/analytics/playback-events';
import { deepLinkHandler } from '@/messaging/links/deep-link-handler';
import { followAsVisitor } from '@/messaging/links/followed';
import { isAttributionLink } from '@/messaging/links/universal-links';
import { notificationClickHandler } from '@/messaging/notices/notice-taps';
import { initPushy } from '@/messaging/push/registration';
import { flushAnalytics, startAnalytics } from '@/platform/analytics';
import { isEmulator } from '@/platform/device';
import { getLaunchLink, onLink } from '@/platform/links';
import { onLocaleChange } from '@/platform/localization';
import { followLostTouches } from '@/platform/lost-touches';
import { followMouseDrags } from '@/platform/mouse-drag';
import { isRegisteredForPush } from '@/platform/push';
import { soundInSilentMode } from '@/platform/sound';
import { getAllKeys, getItem, multiGet, removeItem, setItem } from '@/platform/storage';
import {
  onChatNotificationTap,
  setChatLauncherVisible,
  setChatMessagesVisible,
} from '@/platform/support-chat';
import { waitBriefly } from '@/platform/wait-briefly';
import { untilSessionEnds } from '@/store/session';
import { store } from '@/store/store';
import { setI18nConfig } from '@/strings/translate';

import { followAppState, openApp } from './app-state';
import { followAttribution } from './attribution';
import { checkVersion } from './check-version';

const VERSION = 'version';

/** For steps whose failure must not stop the others. */
const unlessFailed = (step: () => Promise<void>) => step().catch(() => undefined);

async function tellOfOpening() {
  const onEmulator = await isEmulator();
  // Not awaited: the push service may be slow to respond.
  if (!onEmulator) void initPushy();
  const storedVersion = await getItem(VERSION);
  if (storedVersion !== getFullVersion()) {
    logInstallApp(onEmulator, storedVersion);
    await setItem(VERSION, getFullVersion());
  }
  // The client answers after it has reported the tap that opened the app, which is the origin of this opening.
  await waitBriefly(isRegisteredForPush().catch(() => false));
  openApp();
}

async function refreshPerson() {
  // The service may refuse the stored session.
  await untilSessionEnds(refreshUser());
  initAmplitude(store.getState().userData);
}

async function openLaunchLink(hasGoneOn: () => boolean) {
  const link = await getLaunchLink();
  if (link && !isAttributionLink(link)) await deepLinkHandler(link, { hasGoneOn });
}

/** Logs the stop events that players stored in case the app ended; unreadable ones are dropped. */
async function logPendingStops() {
  const keys = (await getAllKeys()).filter((key) => key.includes(STOP_EVENT_KEY));
  const texts = await multiGet(keys);
  texts.forEach((text, index) => {
    try {
      if (text) logArtworkStop(JSON.parse(text) as StopPlayingEvent);
    } catch {
      // Unreadable: nothing to log.
    }
    void removeItem(keys[index]);
  });
}

async function runInOrder(storedApi: string | null, hasGoneOn: () => boolean, releases: (() => void)[]) {
  startAnalytics(storedApi && storedApi !== PROD_API ? DEV_ANALYTICS_KEY : PROD_ANALYTICS_KEY);
  void unlessFailed(soundInSilentMode);
  await unlessFailed(tellOfOpening);
  releases.push(followAttribution(), followAppState());
  // Before any request is awaited: a link that arrives in the meantime would be lost.
  releases.push(
    onLink((link) => void deepLinkHandler(link)),
    onSessionExpired(followAsVisitor),
  );
  releases.push(onLocaleChange(setI18nConfig), onChatNotificationTap(notificationClickHandler));
  // What the launch link opens depends on whether the session is still valid.
  await waitBriefly(unlessFailed(refreshPerson).then(applyEnvsList));
  void checkVersion(storedApi);
  void unlessFailed(() => openLaunchLink(hasGoneOn));
  void setChatMessagesVisible(false);
  void setChatLauncherVisible(false);
  void unlessFailed(logPendingStops);
  void unlessFailed(setDefaultVoiceActingStyle);
}

/**
 * Never rejects: the app runs on with what has started. Returns the cleanup for all of it. `hasGoneOn` tells
 * whether a signed-out visitor has left the first screen, perhaps while this code was loading.
 */
export function startUp(storedApi: string | null, hasGoneOn: () => boolean): () => void {
  const releases = [flushAnalytics, followMouseDrags(), followLostTouches()];
  runInOrder(storedApi, hasGoneOn, releases).catch(() => undefined);
  return () => releases.forEach((release) => release());
}
