/*
 * Renders a row of buttons for a work or a channel, together with the dialogs that they open.
 * `getRowActions` decides which buttons appear and in which order; the table here says what each
 * looks like and does. One `dialog` state covers the menu, the sheet for adding and the choice of
 * playlists, so opening one closes the others, while the code for sharing has its state in
 * `usePageSharing`. Adding takes two steps: the sheet closes, then calls back into this component,
 * which opens the playlists or navigates to `PlayOn`.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { toggleSavedArtwork } from '@/actions/own-lists/save-artwork';
import { getShareLink } from '@/actions/share';
import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { AnimatedFavoriteIcon } from '@/components/basics/animated-favorite-icon';
import { AddToModal } from '@/components/menus/add-to-modal';
import { AWsAddToPlaylistModal } from '@/components/menus/add-to-playlist/add-to-playlist-modal';
import { AWPopup } from '@/components/menus/artwork-popup/artwork-popup';
import { ChPopup } from '@/components/menus/channel-popup/channel-popup';
import { ShareQRModal } from '@/components/sheets/share-qr-modal/share-qr-modal';
import { useNamePreset } from '@/hooks/use-channel-view';
import { useIsSaved } from '@/hooks/use-is-saved';
import { type Entity, logAddToPlaylist } from '@/messaging/analytics/content-events';
import { ENTITIES, WISHLIST_ORIGINS } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import { PLAY_ON_ACTIONS, PLAY_ON_MODAL_CONTEXTS } from '@/models/play-on-contexts';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';
import type { IconName } from '@/theme/icon-names';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { getRowActions, type RowAction, type RowFacts } from './row-actions';
import { ROW_ICON_SIZE, RowButton } from './row-button';
import { describeSubject } from './subject';
import { usePageSharing } from './use-page-sharing';

interface ArtActionButtonsProps extends RowFacts {
  isUserAuthorized?: boolean;
  /** All works of the channel. Set on the channel's own page. */
  channelAWs?: Artwork[];
  /** Saves the channel to the person's area, or removes it. Undefined for one's own channels. */
  toggleChannelSubscribe?: (origin?: string) => void;
  isSubscribed?: boolean;
  isAudioPlayerActive?: boolean;
  toggleAudioPlayer?: () => void;
  setLeaveOrigin?: (origin?: string) => void;
}

/**
 * Id passed to `useIsSaved` when there is no work: a hook can't be skipped on some renders.
 */
const NO_WORK = -1;

/** Row of actions for the work or the channel of a page. */
export function ArtActionButtons({
  isUserAuthorized = true,
  channelAWs = [],
  toggleChannelSubscribe,
  isSubscribed,
  isAudioPlayerActive,
  toggleAudioPlayer,
  setLeaveOrigin,
  ...facts
}: ArtActionButtonsProps) {
  // `facts` holds the props that decide on the buttons, and goes on whole to `getRowActions` and
  // `usePageSharing`.
  const { artwork, channel, context } = facts;
  const { accentColor } = useAppearance();
  const userId = useAppSelector(({ userData }) => userData.id);
  const presetKey = useNamePreset(channel);
  const isSaved = useIsSaved(artwork?.id ?? NO_WORK);
  const sharing = usePageSharing(facts, userId);
  const [dialog, setDialog] = useState<'addTo' | 'playlists' | 'more'>();
  const closeDialog = () => setDialog(undefined);

  // A work wins over its channel: with both given, the type is `ARTWORK` even in a channel of type
  // 'CT'. Without a work, everything but 'CT' counts as an artcast.
  const type: Entity = artwork
    ? ENTITIES.ARTWORK
    : channel?.type === 'CT'
      ? ENTITIES.CATALOG
      : ENTITIES.ARTCAST;
  const artworks = artwork ? [artwork] : channelAWs;
  // The file name is tested for a single work only. Without one, `artwork?.filename` is undefined
  // and the negation gives true, so a channel with three works can be queued and one with none
  // can't.
  const canQueue = artworks.length > 0 && !artwork?.filename.endsWith('.zip');

  // Signed-out people get the login alert, and nothing is logged. `AddToModal` has already reset
  // `dialog` by the time it calls this, so 'playlists' stays set.
  const choosePlaylist = (origin: string) => {
    if (!isUserAuthorized) return showNeedToLoginAlert();
    logAddToPlaylist(origin, type, channel, artworks);
    setDialog('playlists');
  };
  const addToQueue = (origin: string) => {
    if (!isUserAuthorized) return showNeedToLoginAlert();
    // The spread makes a copy, so `chID` isn't written onto the work that other components share.
    // On a channel's page the channel itself is sent as `data`.
    NavigationService.navigate('PlayOn', {
      context: PLAY_ON_MODAL_CONTEXTS.ADD_TO,
      data: artwork ? { ...artwork, chID: channel?.id } : channel,
      origin,
      channel,
      action: PLAY_ON_ACTIONS.ADD_TO_QUEUE,
      isFromPlayer: false,
      isFromAATV: false,
    });
  };
  const toggleSaved = () => {
    if (!isUserAuthorized) return showNeedToLoginAlert();
    if (artwork) void toggleSavedArtwork(artwork, WISHLIST_ORIGINS.INFO_PAGE_CTA);
  };

  const texts = translate('actionButtons');
  const bookmark = (
    <AnimatedFavoriteIcon
      isFavorite={isSaved}
      inactiveColor={accentColor}
      size={ROW_ICON_SIZE}
      iconStyle={styles.plainIcon}
    />
  );
  // Typed by `RowAction`, so a new action doesn't compile until it has an entry here. Entries are
  // built even for actions that the row leaves out. `audioGuide` falls back to the login alert if
  // the parent passes no `toggleAudioPlayer`.
  const buttons: Record<RowAction, [icon: IconName | ReactElement, text: string, onPress?: () => void]> = {
    favorite: [bookmark, isSaved ? texts.savedArtwork : texts.saveArtwork, toggleSaved],
    addTo: ['plus-circle', texts.addTo, () => setDialog('addTo')],
    audioGuide: ['headphones', texts.audioGuide, toggleAudioPlayer ?? showNeedToLoginAlert],
    edit: ['edit-1', texts.edit, facts.onEdit],
    transfer: ['transfer', texts.transfer, facts.onTransfer],
    share: ['share', texts.share, sharing.share],
    shareQR: ['qr-scan', texts.shareQR, sharing.showCode],
    delete: ['delete', texts.delete, facts.onDelete],
    more: ['more-horizontal', texts.more, () => setDialog('more')],
  };
  // Shared by two popups, of which at most one is rendered: the work's if there is a work, else
  // the channel's.
  const menu = {
    isOpen: dialog === 'more',
    onClose: closeDialog,
    setLeaveOrigin,
    context,
    isFromInfo: true,
    isUserAuthorized,
  };

  // Undefined callbacks make `AddToModal` drop their rows: a channel without works offers neither
  // playlists nor the queue, and a single .zip work offers playlists but no queue.
  return (
    <View style={styles.row}>
      {getRowActions(facts, isSaved, userId).map((action) => {
        const [icon, text, onPress] = buttons[action];
        return (
          <RowButton
            key={action}
            icon={icon}
            text={text}
            onPress={onPress}
            isGrey={action === 'audioGuide' && isAudioPlayerActive}
          />
        );
      })}
      {artwork ? (
        <AWPopup awInfo={artwork} chInfo={channel} onDelete={facts.onDelete} {...menu} />
      ) : (
        channel && <ChPopup data={channel} {...menu} />
      )}
      <AddToModal
        isOpen={dialog === 'addTo'}
        onClose={closeDialog}
        type={type}
        onAddToPlaylist={artworks.length ? choosePlaylist : undefined}
        onAddToQueue={canQueue ? addToQueue : undefined}
        toggleChannelSubscribe={toggleChannelSubscribe}
        isSubscribed={isSubscribed}
      />
      <AWsAddToPlaylistModal isOpen={dialog === 'playlists'} onClose={closeDialog} artworks={artworks} />
      <ShareQRModal
        isOpen={sharing.isCodeShown}
        onClose={sharing.hideCode}
        link={getShareLink(artwork, channel)}
        type={type}
        {...describeSubject(artwork, channel, presetKey)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', width: '100%', maxWidth: MAX_SCREEN_WIDTH },
  // Removes the shadow, which is meant for icons on pictures.
  plainIcon: { padding: 0, textShadowRadius: 0, textShadowOffset: { width: 0, height: 0 } },
});
