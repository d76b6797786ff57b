/*
 * Draws the context menu of a channel, or of a queue's works without a channel, with two dialogs
 * on top of it. The loaded content decides which rows exist, what they say and what a press does,
 * so the rows can change while the menu is open, once the full channel arrives. The state held
 * here is the open dialog, which the row actions set and the dialogs clear. Both dialogs are
 * children of the menu's modal, so a row that opens one must leave the menu open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { getShareLink } from '@/actions/share';
import { Loader } from '@/components/basics/loader/loader';
import { AWsAddToPlaylistModal } from '@/components/menus/add-to-playlist/add-to-playlist-modal';
import { AdaptedModal } from '@/components/sheets/bottom-modals/adapted-modal';
import { CLOSING_TIME } from '@/components/sheets/bottom-modals/closing-time';
import { PopupButton } from '@/components/sheets/bottom-modals/popup-button';
import { PopupHead } from '@/components/sheets/popup-head';
import { ShareQRModal } from '@/components/sheets/share-qr-modal/share-qr-modal';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useAppSelector } from '@/store/hooks';
import { selectSubscribedChannelIds } from '@/store/my-area-selectors';
import { translate } from '@/strings/translate';
import { getArtworkImage } from '@/view-models/artwork-media';
import { getChannelImage } from '@/view-models/channel';

import type { ChPopupProps } from './props';
import { describeChannelRow, getChannelMenuRows, type ChannelMenuRow } from './menu-rows';
import { entityOf, getChannelRowActions, type ChannelMenuDialog } from './row-actions';
import { useWholeChannel } from './use-whole-channel';
import { holdSameWorks } from './works-off-the-queue';

export function ChannelMenu(menu: ChPopupProps) {
  const { isOpen, onClose, data, player, isAATV } = menu;
  const { height } = useDebouncedWindowDimensions();
  // One value for both dialogs, so they can't be open together; undefined means neither is.
  const [dialog, setDialog] = useState<ChannelMenuDialog>();
  const content = useWholeChannel(menu);
  const { channel, artworks, isLoaded } = content;

  const userId = useAppSelector(({ userData }) => userData.id);
  const isSubscribed = useAppSelector(
    (state) => channel !== undefined && selectSubscribedChannelIds(state).has(channel.id),
  );
  const rows = getChannelMenuRows(menu, content, { userId, isSubscribed });
  const actions = getChannelRowActions(menu, content, userId, setDialog);
  const isInQueue = player || isAATV;
  // In a queue, the channel's page can be opened only once the channel is loaded and the section
  // still holds the same works. A section with works 1 and 2 of a channel with 1, 2 and 3 keeps
  // the row disabled.
  const isDisabled = (row: ChannelMenuRow) =>
    row === 'channelPage' &&
    Boolean(isInQueue) &&
    (!isLoaded || !holdSameWorks('id' in data ? data : undefined, channel));

  // Works without a channel borrow the picture of their first work; with an empty list the path is
  // undefined.
  const image = channel ? getChannelImage(channel) : getArtworkImage(artworks[0]?.thumbnail_path);
  const curator = channel?.creator?.display_name;
  const closeDialog = () => setDialog(undefined);

  return (
    <AdaptedModal
      isOpen={isOpen}
      onClose={onClose}
      label={data.name}
      applyText={translate('modal').cancelButton}
    >
      <PopupHead image={image} title={data.name} subtitle={curator} />
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        style={[styles.rows, { maxHeight: Math.round(height * 0.6) }]}
      >
        {rows.map((row) => {
          const [icon, text] = describeChannelRow(row, menu, content, userId);
          return (
            <PopupButton
              key={row}
              icon={icon}
              text={text}
              disabled={isDisabled(row)}
              onPress={actions[row]}
            />
          );
        })}
        {!isLoaded && <Loader type="inline" size={40} />}
      </ScrollView>
      <AWsAddToPlaylistModal
        isOpen={dialog === 'playlists'}
        onClose={closeDialog}
        onAllModalClose={() => {
          closeDialog();
          // The dialog on top of the menu has to close first.
          setTimeout(onClose, CLOSING_TIME);
        }}
        artworks={artworks}
      />
      <ShareQRModal
        isOpen={dialog === 'qrCode'}
        onClose={closeDialog}
        image={image}
        author={curator}
        artName={data.name}
        link={getShareLink(undefined, channel)}
        type={entityOf(channel)}
      />
    </AdaptedModal>
  );
}

/**
 * The list is only as tall as its rows until it reaches the maxHeight of 60% of the window, such
 * as 480 for a height of 800; then it scrolls.
 */
const styles = StyleSheet.create({
  rows: { flexGrow: 0, flexShrink: 1 },
});
