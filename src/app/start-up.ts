/** What the app does once its first screen shows: the connections to the service and to outside services. */
import { setDefaultVoiceActingStyle } from '@/actions/default-voice';
import { refreshUser } from '@/actions/refresh-user';
import { onSessionExpired } from '@/api/auth-fetch';
import { waitBriefly } from '@/api/wait-briefly';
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
import { followMouseDrags } from '@/platform/mouse-drag';
import { getAllKeys, getItem, multiGet, removeItem, setItem } from '@/platform/storage';
import {
  onChatNotificationTap,
  setChatLauncherVisible,
  setChatMessagesVisible,
} from '@/platform/support-chat';
import { store } from '@/store/store';
import { setI18nConfig } from '@/strings/translate';

import { followAppState, openApp } from './app-state';
import { followAttribution } from './attribution';
import { checkVersion } from './check-version';

const VERSION = 'version';

/** For steps that the others do without. */
const unlessFailed = (step: () => Promise<void>) => step().catch(() => undefined);

async function tellOfOpening() {
  const onEmulator = await isEmulator();
  // A push service that is slow to answer holds nothing up.
  if (!onEmulator) void initPushy();
  const storedVersion = await getItem(VERSION);
  if (storedVersion !== getFullVersion()) {
    logInstallApp(onEmulator, storedVersion);
    await setItem(VERSION, getFullVersion());
  }
  openApp();
}

async function refreshPerson() {
  await refreshUser();
  initAmplitude(store.getState().userData);
}

async function openLaunchLink() {
  const link = await getLaunchLink();
  if (link && !isAttributionLink(link)) await deepLinkHandler(link);
}

/** The players leave what they played when the app ends; one that can't be read is dropped. */
async function logPendingStops() {
  const keys = (await getAllKeys()).filter((key) => key.includes(STOP_EVENT_KEY));
  const texts = await multiGet(keys);
  texts.forEach((text, index) => {
    try {
      if (text) logArtworkStop(JSON.parse(text) as StopPlayingEvent);
    } catch {
      // Nothing to log.
    }
    void removeItem(keys[index]);
  });
}

async function runInOrder(storedApi: string | null, releases: (() => void)[]) {
  startAnalytics(storedApi && storedApi !== PROD_API ? DEV_ANALYTICS_KEY : PROD_ANALYTICS_KEY);
  await unlessFailed(tellOfOpening);
  releases.push(followAttribution(), followAppState());
  // Before anything waits for the service: a link that arrives meanwhile would be lost.
  releases.push(
    onLink((link) => void deepLinkHandler(link)),
    onSessionExpired(followAsVisitor),
  );
  releases.push(onLocaleChange(setI18nConfig), onChatNotificationTap(notificationClickHandler));
  // Whether the session still counts decides what becomes of the link that people came with.
  await waitBriefly(unlessFailed(refreshPerson).then(applyEnvsList));
  void checkVersion(storedApi);
  void unlessFailed(openLaunchLink);
  void setChatMessagesVisible(false);
  void setChatLauncherVisible(false);
  void unlessFailed(logPendingStops);
  void unlessFailed(setDefaultVoiceActingStyle);
}

/** Never fails: the app runs on with what has started. Gives back what ends it all. */
export function startUp(storedApi: string | null): () => void {
  const releases = [flushAnalytics, followMouseDrags()];
  runInOrder(storedApi, releases).catch(() => undefined);
  return () => releases.forEach((release) => release());
}
