import type { Store } from 'redux';

import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

import type { AppAction } from './build-slice';
import type { RootState } from './root-reducer';
import type { QueueNews } from './video-player';

const TEXTS: Record<QueueNews, () => string> = {
  added: () => translate('toastMessages').addedToPlaybackQueue,
  channelCompleted: () => translate('alerts').wasFullFilled,
  artworkHeld: () => translate('alerts').artAlreadyInPlaylist,
  channelHeld: () => translate('alerts').chAlreadyInPlaylist,
};

/** Shows a toast with the result of every addition to the player's queue, whichever screen made it. */
export function tellQueueNews(store: Store<RootState, AppAction>) {
  let told = store.getState().videoPlayer.latestNews;
  store.subscribe(() => {
    const { latestNews } = store.getState().videoPlayer;
    if (latestNews === told) return;
    told = latestNews;
    if (latestNews) showShortToast(TEXTS[latestNews.news]());
  });
}
