/*
 * Supplies what a press on each row of the work's menu does. Rows wrapped in `closing` close the
 * menu and then act, `forMembers` adds a login check to that, and `load` keeps the menu open until
 * the data for a page has arrived. Dialogs and the download state belong to the caller and are
 * changed through the callbacks passed in. `loadingRow` names the row whose load is running.
 */
import { useEffect, useRef, useState } from 'react';

import { goToAWEdit, goToAWPage, goToCHPage } from '@/actions/go-to-artwork';
import { openArtistPage } from '@/actions/open-artist-page';
import { askToDeleteArtwork } from '@/actions/own-lists/delete-artwork';
import { toggleSavedArtwork } from '@/actions/own-lists/save-artwork';
import { isShareArtworkAvailable, shareArtwork } from '@/actions/share';
import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { showDownloadToast } from '@/alerts/toast-presets';
import { sendCommandToDevice } from '@/api/tv-commands';
import { CLOSING_TIME } from '@/components/sheets/bottom-modals/closing-time';
import { logAddToPlaylist, logShare } from '@/messaging/analytics/content-events';
import {
  ANALYTICS_ORIGINS,
  CASTING_ORIGINS,
  ENTITIES,
  LEAVE_ORIGINS,
  PLAYLIST_ORIGINS,
  SHARE_ORIGINS,
  WISHLIST_ORIGINS,
} from '@/messaging/analytics/names';
import { withoutWorks } from '@/models/channel-artworks';
import { PLAY_ON_MODAL_CONTEXTS, type PlayOnAction } from '@/models/play-on-contexts';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { rememberPlace } from '@/routes/place';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { setCollapsed, setFullscreen } from '@/store/video-player';
import { translate } from '@/strings/translate';

import type { AWPopupProps, MenuArtwork } from './props';
import type { ArtworkMenuRow } from './menu-rows';

/** Dialogs that open on top of the menu. */
export type ArtworkMenuDialog = 'playlists' | 'qrCode' | 'audioGuide';

/** Action of each row. Closes the menu first, unless the row opens something on top of it. */
export function useRowActions(
  menu: AWPopupProps,
  artwork: MenuArtwork,
  setDownloaded: (isDownloaded: boolean) => void,
  openDialog: (dialog: ArtworkMenuDialog) => void,
) {
  const [loadingRow, setLoadingRow] = useState<ArtworkMenuRow>();
  // Clears the mark while rendering the closed menu. `load` leaves this case alone, because its
  // own result is no longer wanted by then.
  if (!menu.isOpen && loadingRow) setLoadingRow(undefined);
  // A ref and not state: a running `load` has to read the present count, not the one from the
  // render in which it started.
  const closings = useRef(0);
  // The cleanup runs whenever `isOpen` changes and on unmounting, so opening raises the count as
  // well. `load` only tests whether the count is still the same, so its size doesn't matter.
  useEffect(
    () => () => {
      closings.current++;
    },
    [menu.isOpen],
  );
  const { onClose, chInfo: channel, context, origin = ANALYTICS_ORIGINS.ITEM_CTA } = menu;
  const { isUserAuthorized = true, isFromInfo, setLeaveOrigin, player, artTour, aaTVPlayer } = menu;
  const userId = useAppSelector(({ userData }) => userData.id);
  // For the in-app player and the TV remote, the pages of the work and the channel get the result
  // of `withoutWorks`. Casting and sharing still use `channel`.
  const home = channel && (player || aaTVPlayer) ? withoutWorks(channel) : channel;

  // Returns a press handler; nothing happens until it is called. A missing action just closes the
  // menu.
  const closing = (action?: () => unknown) => () => {
    onClose();
    action?.();
  };
  // Visitors get the login alert in place of the action, and the menu closes in both cases.
  const forMembers = (action: () => unknown) =>
    closing(isUserAuthorized ? action : () => showNeedToLoginAlert());

  /**
   * Keeps the menu open until what the row opens has loaded. Closing the menu cancels that, even if it is opened
   * again.
   */
  const load = async (row: ArtworkMenuRow, open: (whenAnswered: () => boolean) => Promise<unknown>) => {
    // One load at a time: while one row is loading, presses on it or on another loading row do
    // nothing.
    if (loadingRow) return;
    // Say a row is pressed at count 0. Closing and reopening the menu raises the count to 2, so
    // the late answer gets false from the callback, closes nothing and leaves the mark of a newer
    // press in place.
    const closingsBefore = closings.current;
    const isWanted = () => closings.current === closingsBefore;
    setLoadingRow(row);
    await open(() => {
      if (!isWanted()) return false;
      onClose();
      return true;
    });
    // Matters when `open` finishes without calling back: the menu is still open, and its row has
    // to stop loading.
    if (isWanted()) setLoadingRow(undefined);
  };

  // The reason is reported only to the work's own page, as only a menu opened there leads away
  // from it.
  const leavePage = (reason: string) => {
    if (isFromInfo) setLeaveOrigin?.(reason);
  };
  // Leaves fullscreen and collapses the in-app player before a page is opened. Menus opened
  // elsewhere don't touch its state.
  const leavePlayer = () => {
    if (!player) return;
    store.dispatch(setFullscreen(false));
    store.dispatch(setCollapsed(true));
  };

  // Returns a handler, so that `forMembers` can wrap it. Playing and queueing differ only in
  // `action`.
  const playOn = (action: PlayOnAction) => () =>
    NavigationService.navigate('PlayOn', {
      context: PLAY_ON_MODAL_CONTEXTS.AW_POPUP,
      data: { ...artwork, chID: channel?.id },
      origin: artTour ? CASTING_ORIGINS.ART_TOUR : CASTING_ORIGINS.ITEM_CTA,
      isFromPlayer: player,
      channel,
      isFromAATV: aaTVPlayer,
      action,
    });

  const deleteFromList = () => {
    // The place is taken before the question is asked, not when the answer comes. If `here()` then
    // yields nothing, no navigation follows.
    const here = rememberPlace();
    askToDeleteArtwork(artwork, () => here()?.navigate('MyArea', { action: 'update' }));
  };

  // The argument is the wanted state: true downloads the work to the display, false removes it.
  const changeDownload = async (isDownloaded: boolean) => {
    // Read from the store at the time of the press, so the command goes to the display that is
    // current then.
    const { id } = store.getState().remote.current;
    const command = isDownloaded ? 'PlayerDownloadArtwork' : 'PlayerDeleteDownloadedArtwork';
    // Without a display, or if the command fails, `downloaded` keeps its value and the menu goes
    // on offering the same row.
    if (!id || !(await sendCommandToDevice(id, command, { id: artwork.id }))) {
      return showShortToast(translate('alerts').oopsSomethingWrong);
    }
    showDownloadToast(!isDownloaded);
    setDownloaded(isDownloaded);
  };

  // Holds a handler for each row, including those that aren't shown. Whether a row fits is decided
  // in `listRows`, not here.
  const actions: Record<ArtworkMenuRow, () => unknown> = {
    // `whenAnswered` has to be called before the reason is reported: it closes the menu and tells
    // whether the edit page is still wanted. A cancelled load reports no reason.
    edit: () =>
      load('edit', (whenAnswered) =>
        goToAWEdit(artwork, { channel, context }, () => {
          const isWanted = whenAnswered();
          if (isWanted) leavePage(LEAVE_ORIGINS.EDIT_ARTWORK);
          return isWanted;
        }),
      ),
    transfer: closing(() => {
      leavePage(LEAVE_ORIGINS.TRANSFER_ARTWORK);
      NavigationService.push('CreateTransfer', { data: artwork, type: 'artwork', context });
    }),
    delete: forMembers(menu.onDelete ?? deleteFromList),
    artworkPage: closing(() => {
      leavePlayer();
      goToAWPage(artwork, home, origin, { artTour, aaTVPlayer });
    }),
    channelPage: closing(() => {
      leavePlayer();
      if (home) goToCHPage(undefined, home, origin, artTour);
    }),
    // Has no login check of its own, as `listRows` offers this row only to authorized people.
    artistPage: () => load('artistPage', (whenAnswered) => openArtistPage(artwork, whenAnswered)),
    playOnScreen: forMembers(playOn('PLAY_ON')),
    addToQueue: forMembers(playOn('ADD_TO_QUEUE')),
    favorite: forMembers(() => toggleSavedArtwork(artwork, WISHLIST_ORIGINS.ITEM_CTA)),
    selectSection: closing(menu.toggleSectionArtworks),
    selectQueue: closing(menu.toggleListArtworks),
    // Unlike `closing`, this acts first and closes afterwards. The channel that the work was shown
    // in takes precedence over the ID stored with the queued work.
    removeFromQueue: () => {
      menu.removeArtworkFromQueue?.(artwork.id, channel?.id ?? artwork.channelID);
      onClose();
    },
    clearQueue: closing(menu.clearAllPlayerQueue),
    // Members keep the menu open beneath the playlists dialog; for visitors it closes and the
    // login alert follows.
    addToPlaylist: () => {
      if (!isUserAuthorized) return closing(showNeedToLoginAlert)();
      logAddToPlaylist(PLAYLIST_ORIGINS.ITEM_CTA, ENTITIES.ARTWORK, channel, [artwork]);
      openDialog('playlists');
    },
    share: closing(() => {
      logShare(SHARE_ORIGINS.ITEM_CTA, ENTITIES.ARTWORK, artwork);
      // Waits for the menu to finish closing before sharing starts.
      setTimeout(() => void shareArtwork(artwork, channel, userId), CLOSING_TIME);
    }),
    // The attempt is logged even if the work can't be shared. The menu then stays open without a
    // dialog.
    shareQR: () => {
      logShare(SHARE_ORIGINS.SHARE_QR, ENTITIES.ARTWORK, artwork);
      if (isShareArtworkAvailable(artwork, channel, userId)) openDialog('qrCode');
    },
    download: closing(() => changeDownload(true)),
    deleteDownload: closing(() => changeDownload(false)),
  };
  return { actions, loadingRow };
}
