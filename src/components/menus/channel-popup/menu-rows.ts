/*
 * Decides which rows a channel's menu has and gives each its icon and text. A single table of
 * conditions sets both the visibility and the order of the rows, and its keys are the source of
 * the row type used by the menu and its actions. Nothing is stored here: the result depends on the
 * menu's props, the loaded content and the viewer.
 */
import { allowsDeletion, isOwnChannelsContext } from '@/models/app-contexts';
import { translate } from '@/strings/translate';
import type { IconName } from '@/theme/icon-names';

import type { ChPopupProps } from './props';
import type { MenuContent } from './use-whole-channel';

/** The person who opens the menu. */
interface Viewer {
  userId?: number;
  isSubscribed: boolean;
}

/**
 * Owners can manage a channel only from their own lists, not wherever they meet it. The check of
 * userId matters when nobody is signed in: otherwise a missing id would equal the missing creator
 * of a channel.
 */
const isManaged = ({ channel }: MenuContent, { context }: ChPopupProps, userId?: number) =>
  Boolean(userId) && channel?.creator?.user_id === userId && isOwnChannelsContext(context);

/** Whether each row is shown, in display order. */
function listRows(menu: ChPopupProps, content: MenuContent, { userId, isSubscribed }: Viewer) {
  const { channel, artworks, isLoaded, isWhole } = content;
  const { player = false, isAATV = false, isFromInfo = false, isCustomQueue = false } = menu;
  const isOwn = isManaged(content, menu, userId);
  // Outside a queue a partial list doesn't count, since playing or adding it would leave out the
  // rest: 3 known works with isWhole false give no such rows. In a queue the section's own works
  // are enough.
  const hasWorks = artworks.length > 0 && (isWhole || player);
  const isVisible = Boolean(channel?.visible);
  const canSelect = player && !menu.isSimpleQueueMode;

  return {
    edit: isOwn && isLoaded,
    transfer: isOwn,
    delete: isOwn && !isAATV && allowsDeletion(menu.context),
    channelPage: !isCustomQueue && !isFromInfo,
    removeFromQueue: player && Boolean(menu.removeArtworkFromQueue),
    selectSection: canSelect && Boolean(menu.toggleSectionArtworks),
    selectQueue: canSelect && Boolean(menu.toggleListArtworks),
    clearQueue: player && Boolean(menu.clearAllPlayerQueue) && !isAATV,
    save: channel?.type === 'AC' && !isSubscribed,
    playOnScreen: !isFromInfo && (isLoaded || player) && channel?.type !== 'CT' && hasWorks,
    addToQueue: isLoaded && hasWorks && !player && !isAATV,
    addToPlaylist: isLoaded && hasWorks,
    share: isVisible,
    shareQR: isVisible,
  };
}

/**
 * A row added to the table above won't compile until it also has a look below and an action in
 * getChannelRowActions, as both are records over this type.
 */
export type ChannelMenuRow = keyof ReturnType<typeof listRows>;

/** The rows to show. */
export function getChannelMenuRows(
  menu: ChPopupProps,
  content: MenuContent,
  viewer: Viewer,
): ChannelMenuRow[] {
  // Object.entries keeps the order in which the keys are written, so moving a line in listRows
  // moves the row in the menu.
  const rows = Object.entries(listRows(menu, content, viewer)) as [ChannelMenuRow, boolean][];
  return rows.flatMap(([row, isShown]) => (isShown ? [row] : []));
}

/** Icon and text of a row. */
export function describeChannelRow(
  row: ChannelMenuRow,
  menu: ChPopupProps,
  content: MenuContent,
  userId?: number,
) {
  const texts = translate('actionButtons');
  const { sendToScreen, clearPlaylist } = translate('buttons');
  const artcastPage = isManaged(content, menu, userId) ? texts.viewPlaylistPage : texts.viewArtCastPage;
  const looks: Record<ChannelMenuRow, [IconName, string]> = {
    edit: ['edit-1', texts.edit],
    transfer: ['transfer', texts.transfer],
    delete: ['delete', texts.delete],
    channelPage: content.channel?.type === 'AC' ? ['playlist', artcastPage] : ['grid', texts.viewCatalogPage],
    removeFromQueue: ['delete-from-queue', texts.removeAllFromPlaylist],
    selectSection: ['check-1', texts.selectSectionAWs],
    selectQueue: ['double-check', texts.selectListAws],
    clearQueue: ['delete-all', clearPlaylist],
    save: ['bookmark', texts.saveArtcast],
    playOnScreen: ['send-to-screen', sendToScreen],
    addToQueue: ['add-to-queue', texts.addToQueue],
    addToPlaylist: ['add-to-a-playlist', texts.addToPlaylist],
    share: ['share', texts.share],
    shareQR: ['qr-scan', texts.shareQR],
  };
  return looks[row];
}
