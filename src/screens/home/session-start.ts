/** What each session does once, on the first screen that it reaches. */
import { loadDisplays, setDefaultRecentDisplays } from '@/actions/load-displays';
import { newestLoad } from '@/actions/newest-load';
import { getArtcastsRecommendationLayout } from '@/api/configuration-files';
import { PENDING_LINK } from '@/messaging/links/deep-link-handler';
import { initPushy, subscibeToNotificationsForUser } from '@/messaging/push/registration';
import { getItem } from '@/platform/storage';
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { isForYouLayout, setArtcastsRecommendationLayout } from '@/store/layouts';
import { store } from '@/store/store';

/** Of the screens that follow a sign-up, those that are built: nobody is led to a placeholder unasked. */
const BUILT: RouteName[] = [];

function goOn(route: RouteName, params?: object) {
  if (BUILT.includes(route)) NavigationService.navigate(route, params);
}

async function registerDevice() {
  const token = await initPushy();
  if (token) await subscibeToNotificationsForUser(token);
}

const startLoad = newestLoad();

async function loadRecommendations() {
  const held = store.getState().layouts.artcastsRecommendationLayout;
  if (held) return held;
  const isNewest = startLoad();
  const layout = await getArtcastsRecommendationLayout().catch(() => undefined);
  if (!layout || !isNewest()) return undefined;
  store.dispatch(setArtcastsRecommendationLayout(layout));
  return layout;
}

async function recommendArtcasts(fromSignup: boolean) {
  const [link, layout] = await Promise.all([getItem(PENDING_LINK), loadRecommendations()]);
  if (!fromSignup || link || !layout?.ids.length || isForYouLayout()) return;
  goOn('ArtcastsRecommendationSignup', { fromSignup });
}

/** Runs before the pending link is opened: that removes it. */
export function startSession(fromSignup: boolean) {
  void recommendArtcasts(fromSignup);
  void registerDevice();
  void loadDisplays().then(setDefaultRecentDisplays);
  if (fromSignup && isForYouLayout()) goOn('ReadyToPlay');
}
