/*
 * Builds the press handler of every menu row from the menu's props and its loaded content. Most
 * handlers come from small wrappers that close the menu and then act, while those that open a
 * dialog report it through openDialog and leave the menu open. The store is read directly rather
 * than through hooks, so the handlers see its state at the moment of the press. Actions on the
 * channel do nothing beyond closing if there is no channel.
 */
import { askToDeleteChannel } from '@/actions/own-lists/delete-channel';
import { editChannel, transferChannel } from '@/actions/own-lists/manage-channel';
import { toggleArtcastSubscription } from '@/actions/own-lists/toggle-artcast-subscription';
import { isShareChannelAvailbable, shareChannel } from '@/actions/share';
import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { CLOSING_TIME } from '@/components/sheets/bottom-modals/closing-time';
import { logAddToPlaylist, logShare } from '@/messaging/analytics/content-events';
import {
  ANALYTICS_ORIGINS,
  CASTING_ORIGINS,
  EDIT_ORIGINS,
  ENTITIES,
  PLAYLIST_ORIGINS,
  SHARE_ORIGINS,
} from '@/messaging/analytics/names';
import { channelRoute } from '@/messaging/links/channel-route';
import type { Channel } from '@/models/channel';
import { getChannelAWs } from '@/models/channel-artworks';
import { PLAY_ON_MODAL_CONTEXTS, type PlayOnAction } from '@/models/play-on-contexts';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { setCollapsed, setFullscreen } from '@/store/video-player';
import { translate } from '@/strings/translate';

import type { ChPopupProps } from './props';
import type { ChannelMenuRow } from './menu-rows';
import type { MenuContent } from './use-whole-channel';
import { getPlaying, withoutPlaying } from './works-off-the-queue';

/** Dialogs that open on top of the menu. */
export type ChannelMenuDialog = 'playlists' | 'qrCode';

/**
 * Anything that isn't an artcast counts as a catalogue here, including a missing channel.
 */
export const entityOf = (channel?: Channel) => (channel?.type === 'AC' ? ENTITIES.ARTCAST : ENTITIES.CATALOG);

/** Action of each row. Closes the menu first, unless the row opens something on top of it. */
export function getChannelRowActions(
  menu: ChPopupProps,
  { channel, artworks }: MenuContent,
  userId: number | undefined,
  openDialog: (dialog: ChannelMenuDialog) => void,
): Record<ChannelMenuRow, () => unknown> {
  const { data, onClose, context, origin = ANALYTICS_ORIGINS.ITEM_CTA, isUserAuthorized = true } = menu;
  const setLeaveOrigin = menu.isFromInfo ? menu.setLeaveOrigin : undefined;
  const departure = { context, setLeaveOrigin };

  // Returns a handler and runs nothing yet. The action is optional because the queue's handlers
  // may not be passed; the press then only closes the menu.
  const closing = (action?: () => unknown) => () => {
    onClose();
    action?.();
  };
  const withChannel = (action: (channel: Channel) => unknown) => closing(() => channel && action(channel));

  // Shared by playing and queueing, which differ only in the action passed on. Works without a
  // channel are sent as data itself, marked by isCustomQueue.
  const playOn = (action: PlayOnAction) =>
    closing(() => {
      if (!isUserAuthorized) return showNeedToLoginAlert();
      NavigationService.navigate('PlayOn', {
        context: PLAY_ON_MODAL_CONTEXTS.CH_POPUP,
        data: { ...(channel ?? data), isCustomQueue: menu.isCustomQueue },
        isFromPlayer: menu.player,
        origin: CASTING_ORIGINS.ITEM_CTA,
        isFromAATV: menu.isAATV,
        action,
      });
    });

  const removeFromQueue = () => {
    // The queue's own section, not the loaded channel: works may have been moved in or out.
    const queued = 'id' in data ? getChannelAWs(data) : artworks;
    // The playing work is looked up at the press, as it may have changed since the menu opened.
    // With works 1, 2 and 3 and 2 playing, 1 and 3 are removed and the alert tells that the
    // current one stays. If the section holds only the playing work, the alert is all that
    // happens.
    const removable = withoutPlaying(queued, channel?.id, getPlaying(store.getState(), menu.isAATV));
    if (removable.length < queued.length) systemAlert(translate('videoPlayer').cannotDeleteCurrent);
    if (removable.length) menu.removeArtworkFromQueue?.(undefined, undefined, removable);
    onClose();
  };

  return {
    edit: withChannel((own) => editChannel(own, EDIT_ORIGINS.ITEM_CTA, departure)),
    transfer: withChannel((own) => transferChannel(own, departure)),
    delete: withChannel((own) => askToDeleteChannel(own, () => setLeaveOrigin?.())),
    channelPage: withChannel((shown) => {
      store.dispatch(setFullscreen(false));
      store.dispatch(setCollapsed(true));
      const from = translate('buttons').back;
      NavigationService.push(channelRoute(shown), { data: shown, origin, from, context });
    }),
    removeFromQueue,
    selectSection: closing(menu.toggleSectionArtworks),
    selectQueue: closing(menu.toggleListArtworks),
    clearQueue: closing(menu.clearAllPlayerQueue),
    save: withChannel((artcast) => toggleArtcastSubscription(artcast, { origin, isUserAuthorized })),
    playOnScreen: playOn('PLAY_ON'),
    addToQueue: playOn('ADD_TO_QUEUE'),
    addToPlaylist: () => {
      // The wrapper returns a handler, so it is called on the spot: the menu closes, then the
      // alert shows. A signed-in person keeps the menu open, because the playlist dialog is
      // rendered inside it.
      if (!isUserAuthorized) return closing(showNeedToLoginAlert)();
      logAddToPlaylist(PLAYLIST_ORIGINS.ITEM_CTA, entityOf(channel), channel, artworks);
      openDialog('playlists');
    },
    share: withChannel((shared) => {
      logShare(SHARE_ORIGINS.ITEM_CTA, entityOf(shared), shared);
      // The menu has only just been told to close, so sharing waits for the length of its closing
      // animation.
      setTimeout(() => void shareChannel(shared, userId), CLOSING_TIME);
    }),
    // Not wrapped in withChannel, since closing the menu would take the QR dialog inside it away.
    // Without a channel the press has no effect.
    shareQR: () => {
      if (!channel) return;
      logShare(SHARE_ORIGINS.SHARE_QR, entityOf(channel), channel);
      if (isShareChannelAvailbable(channel, userId)) openDialog('qrCode');
    },
  };
}
