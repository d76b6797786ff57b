/*
 * Decides which rows the menu of a work offers and how they look, but not what they do. `listRows`
 * pairs each row with its condition, `getArtworkMenuRows` keeps the names whose condition holds,
 * and `describeArtworkRow` supplies icon and text for one of them. The keys of `listRows` also
 * form the type `ArtworkMenuRow`, so a new row starts there, and the type checker then asks for
 * its look and its action.
 */
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { IconName } from '@/theme/icon-names';
import { translate } from '@/strings/translate';
import { isProcessing } from '@/view-models/artwork-media';

import type { AWPopupProps } from './props';

/** State of the person who opens the menu. */
export interface Viewer {
  /**
   * Undefined for a visitor, who then doesn't count as the uploader of any work.
   */
  userId?: number;
  isSaved: boolean;
  /** The display that they control is an Apple TV. */
  hasAppleTV: boolean;
}

const { MY_AREA_VAULT, MY_AREA_PORTFOLIO } = APP_CONTEXTS.MY_AREA;

/** Whether each row is shown, in display order. */
function listRows(menu: AWPopupProps, { userId, isSaved, hasAppleTV }: Viewer) {
  // A caller that leaves out `isUserAuthorized` gets the menu of a member.
  const { awInfo: artwork, chInfo: channel, context, isUserAuthorized = true, player, aaTVPlayer } = menu;
  // The test of `userId` comes first so that a missing ID can't match a missing uploader ID.
  const isUploader = Boolean(userId) && artwork.uploader.user_id === userId;
  const isOwnList = context === MY_AREA_VAULT || context === MY_AREA_PORTFOLIO;
  // A consignee can edit and transfer like the uploader, but `delete` below asks for the uploader
  // alone.
  const isManaged = isOwnList && (isUploader || Boolean(artwork.is_consignee));
  const isPlayable = !isProcessing(artwork.status);
  // A hidden work can still be shared if it was opened from a visible channel.
  const isPublic = artwork.visible || Boolean(channel?.visible);
  const canSelect = Boolean(player) && !menu.isSimpleQueueMode;
  const canDownload = Boolean(aaTVPlayer) && hasAppleTV;

  // The order of these keys is the order on screen, as `Object.entries` returns such names in the
  // order in which they were written. `favorite` stays for uploaders who have saved their own
  // work, so that they can remove it again.
  return {
    edit: isManaged && !player,
    transfer: isManaged && artwork.status === 'READY',
    delete: isOwnList && isUploader,
    artworkPage: !menu.isFromInfo,
    channelPage: Boolean(channel),
    artistPage: !isOwnList && isUserAuthorized,
    playOnScreen: isPlayable,
    favorite: !isUploader || isSaved,
    addToQueue: !player && !aaTVPlayer && isPlayable,
    selectSection: canSelect && Boolean(menu.toggleSectionArtworks),
    selectQueue: canSelect && Boolean(menu.toggleListArtworks),
    removeFromQueue: Boolean(player && menu.removeArtworkFromQueue),
    clearQueue: Boolean(player && menu.clearAllPlayerQueue) && !aaTVPlayer,
    addToPlaylist: isPlayable,
    share: isPublic,
    shareQR: isPublic,
    deleteDownload: canDownload && Boolean(artwork.downloaded),
    download: canDownload && !artwork.downloaded,
  };
}

export type ArtworkMenuRow = keyof ReturnType<typeof listRows>;

/** The rows to show. */
export function getArtworkMenuRows(menu: AWPopupProps, viewer: Viewer): ArtworkMenuRow[] {
  // `Object.entries` types its keys as plain strings, hence the cast back to row names.
  const rows = Object.entries(listRows(menu, viewer)) as [ArtworkMenuRow, boolean][];
  return rows.flatMap(([row, isShown]) => (isShown ? [row] : []));
}

/** Icon and text of a row. */
export function describeArtworkRow(
  row: ArtworkMenuRow,
  isSaved: boolean,
  isArtcast: boolean,
): [IconName, string] {
  const texts = translate('actionButtons');
  const { sendToScreen, clearPlaylist } = translate('buttons');
  // The table is built in full for each call, and its `Record` type makes a row without a look a
  // type error. Only `channelPage` and `favorite` depend on the arguments.
  const looks: Record<ArtworkMenuRow, [IconName, string]> = {
    edit: ['edit-1', texts.edit],
    transfer: ['transfer', texts.transfer],
    delete: ['delete', texts.delete],
    artworkPage: ['image', texts.goToAWInfo],
    channelPage: ['playlist', isArtcast ? texts.viewArtCastPage : texts.viewCatalogPage],
    artistPage: ['user', texts.viewArtistPage],
    playOnScreen: ['send-to-screen', sendToScreen],
    favorite: isSaved ? ['saved', texts.removeFromFavorites] : ['bookmark', texts.addToFavorites],
    addToQueue: ['add-to-queue', texts.addToQueue],
    selectSection: ['check-1', texts.selectSectionAWs],
    selectQueue: ['double-check', texts.selectListAws],
    removeFromQueue: ['delete-from-queue', texts.removeFromPlaylist],
    clearQueue: ['delete-all', clearPlaylist],
    addToPlaylist: ['add-to-a-playlist', texts.addToPlaylist],
    share: ['share', texts.share],
    shareQR: ['qr-scan', texts.shareQR],
    deleteDownload: ['download-delete', texts.deleteDownloadedArtwork],
    download: ['download-cloud', texts.downloadArtwork],
  };
  return looks[row];
}
