import { openPlayerRemote } from '@/actions/displays/open-display-remote';
import { toggleSubscribedMember } from '@/actions/own-lists/toggle-subscribed-member';
import { TOAST_TYPES } from '@/alerts/toast-types';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { channelRoute } from '@/messaging/links/channel-route';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import type { ToastEntry } from '@/store/toast';
import { setCollapsed } from '@/store/video-player';
import { translate } from '@/strings/translate';

function collapsePlayer() {
  if (!store.getState().videoPlayer.collapsed) store.dispatch(setCollapsed(true));
}

/** Opens what a pressed toast is about. The toast itself is already closing. */
export function pressToast(toast: ToastEntry, isActionLine: boolean) {
  // A toast can outlast its session. What the others open is for members.
  if (toast.type !== TOAST_TYPES.ART_TOUR && !store.getState().userData.id) return;
  switch (toast.type) {
    case TOAST_TYPES.ART_TOUR:
      if (!toast.artcast) return;
      return NavigationService.push(channelRoute(toast.artcast), { data: toast.artcast, closeButton: true });
    case TOAST_TYPES.ADD_TO_FAVORITES:
      collapsePlayer();
      return NavigationService.navigate('FavoriteArtworks', { from: translate('buttons').back });
    case TOAST_TYPES.ADD_TO_PLAYLIST:
      collapsePlayer();
      NavigationService.navigate('MyAreaTabs');
      if (!toast.playlist) return;
      return NavigationService.push('Devozor', {
        data: toast.playlist,
        context: APP_CONTEXTS.MY_AREA.MY_AREA_ARTCASTS,
        origin: ANALYTICS_ORIGINS.PLAYER_ARTCAST,
        closeButton: true,
      });
    case TOAST_TYPES.ADD_MEMBER_TO_FAVORITES:
      if (toast.context !== APP_CONTEXTS.ART_TOUR) NavigationService.navigate('MyArea');
      return NavigationService.navigate('FavoriteMembers');
    case TOAST_TYPES.REMOVE_MEMBER_FROM_FAVORITES:
      if (isActionLine && toast.artistData) void toggleSubscribedMember(toast.artistData);
      return;
    case TOAST_TYPES.ADD_TO_GEN_2_TV:
      if (!toast.device) return;
      return NavigationService.navigate('AppleTVRemote', {
        device: toast.device,
        isFromArtTour: toast.isFromArtTour,
      });
    case TOAST_TYPES.ADD_TO_TIZEN:
      if (!toast.isFromArtTour || !toast.device) return;
      return openPlayerRemote(toast.device, { isFromArtTour: true });
    case TOAST_TYPES.DOWNLOAD_AATV_ARTWORK:
      return NavigationService.navigate('DownloadManagement');
  }
}
