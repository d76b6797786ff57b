/** What each session does once, on the first screen that it reaches. */
import { setDefaultVoiceActingStyle } from '@/actions/default-voice';
import { loadDisplays, setDefaultRecentDisplays } from '@/actions/displays/load-displays';
import { newestLoad } from '@/actions/timing/newest-load';
import { getArtcastsRecommendationLayout } from '@/api/configuration-files';
import { PENDING_LINK } from '@/messaging/links/deep-link-handler';
import { isWindowOpen } from '@/hooks/use-close-with-page';
import { initPushy, subscibeToNotificationsForUser } from '@/messaging/push/registration';
import { MODAL_KEYS } from '@/models/modal-keys';
import { getItem } from '@/platform/storage';
import { NavigationService } from '@/routes/navigation-service';
import { rememberPlace } from '@/routes/place';
import { isForYouLayout } from '@/store/for-you-layout';
import { setArtcastsRecommendationLayout } from '@/store/layouts';
import { openModal } from '@/store/modals';
import { store } from '@/store/store';
import { isIOS } from '@/theme/metrics';

async function registerDevice() {
  const token = await initPushy();
  if (token) await subscibeToNotificationsForUser(token);
}

const startLoad = newestLoad();

export async function loadRecommendationLayout() {
  const held = store.getState().layouts.artcastsRecommendationLayout;
  if (held) return held;
  const isNewest = startLoad();
  const layout = await getArtcastsRecommendationLayout().catch(() => undefined);
  if (!layout || !isNewest()) return undefined;
  store.dispatch(setArtcastsRecommendationLayout(layout));
  return layout;
}

/** After sign-up: opens the recommended artcasts or, if there are none, the greeting. A pending link goes first. */
async function receiveNewcomer() {
  const isForYou = isForYouLayout();
  if (isForYou) NavigationService.navigate('ReadyToPlay');
  const here = rememberPlace();
  const [link, layout] = await Promise.all([getItem(PENDING_LINK), loadRecommendationLayout()]);
  if (isForYou || link || !here()) return;
  if (layout?.ids.length) {
    here()?.navigate('ArtcastsRecommendationSignup', { fromSignup: true });
  } else if (store.getState().getStartedModal.slides.length && !(isIOS && isWindowOpen())) {
    store.dispatch(openModal(MODAL_KEYS.FIRST_TIME_UX));
  }
}

/** Call before the pending link is opened, which removes it from storage. */
export function startSession(fromSignup: boolean) {
  if (fromSignup) void receiveNewcomer();
  else void loadRecommendationLayout();
  void registerDevice();
  // The end of the last session has reset the voice.
  if (!store.getState().settings.voiceActingStyle) setDefaultVoiceActingStyle().catch(() => undefined);
  void loadDisplays().then(setDefaultRecentDisplays);
}
