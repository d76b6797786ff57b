/*
 * Renders the context menu of a work: a head, the audio guide, scrollable rows and the dialogs on
 * top of them. `useFreshArtwork` supplies the record, `getArtworkMenuRows` picks the rows from it,
 * and `useRowActions` supplies what a press does, reporting back through `setDownloaded` and
 * `setDialog`. A single `dialog` state stands for playlists, QR code and audio guide, so opening
 * one of them replaces another.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { getShareLink } from '@/actions/share';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { AudioPlayer } from '@/components/media/audio-player/audio-player';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { AWsAddToPlaylistModal } from '@/components/menus/add-to-playlist/add-to-playlist-modal';
import { AdaptedModal } from '@/components/sheets/bottom-modals/adapted-modal';
import { CLOSING_TIME } from '@/components/sheets/bottom-modals/closing-time';
import { PopupButton } from '@/components/sheets/bottom-modals/popup-button';
import { PopupHead } from '@/components/sheets/popup-head';
import { ShareQRModal } from '@/components/sheets/share-qr-modal/share-qr-modal';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useIsSaved } from '@/hooks/use-is-saved';
import { ENTITIES } from '@/messaging/analytics/names';
import { detectTVType } from '@/models/display-platforms';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getArtworkImage, getEducationPath } from '@/view-models/artwork-media';

import type { AWPopupProps } from './props';
import { describeArtworkRow, getArtworkMenuRows } from './menu-rows';
import { useFreshArtwork } from './use-fresh-artwork';
import { type ArtworkMenuDialog, useRowActions } from './use-row-actions';

/**
 * `isOpen` does more than show the sheet: it starts the refresh in `useFreshArtwork`, cancels a
 * running load in `useRowActions` and clears `dialog` below. The parent therefore has to turn it
 * to false when `onClose` is called.
 */
export function ArtworkMenu(menu: AWPopupProps) {
  const { isOpen, onClose, chInfo: channel, supportedOrientations } = menu;
  const [styles, accentColor] = useStyles(createStyles);
  const { height } = useDebouncedWindowDimensions();
  // Below, read `artwork` and not `menu.awInfo`: only the former changes when the full record
  // arrives or a download succeeds.
  const [artwork, setDownloaded] = useFreshArtwork(menu);
  const [dialog, setDialog] = useState<ArtworkMenuDialog>();
  const { actions, loadingRow } = useRowActions(menu, artwork, setDownloaded, setDialog);

  const userId = useAppSelector(({ userData }) => userData.id);
  const hasAppleTV = useAppSelector(({ remote }) => detectTVType(remote.current.platform).isAppleTV);
  const isSaved = useIsSaved(artwork.id);
  // The fresh record replaces the passed one, so the rows follow its status and download state. On
  // an Apple TV's remote, for example, `setDownloaded(true)` makes `deleteDownload` take the place
  // of `download`.
  const rows = getArtworkMenuRows({ ...menu, awInfo: artwork }, { userId, isSaved, hasAppleTV });

  const image = getArtworkImage(artwork.thumbnail_path, artwork.filename.endsWith('.zip'), artwork.status);
  const closeDialog = () => setDialog(undefined);
  // Without a path, neither the button nor the player is rendered.
  const guide = getEducationPath(artwork.educational_file);
  // Including `isOpen` takes the player off the screen as soon as the menu closes.
  const isGuideOpen = isOpen && dialog === 'audioGuide';
  // Setting its own state during render makes React render the component again at once. The test
  // of `dialog` ends this after one pass; without it a closed menu would loop. Without the reset,
  // a menu closed while the QR code was showing would open with the code next time.
  if (!isOpen && dialog) setDialog(undefined);

  return (
    <AdaptedModal
      isOpen={isOpen}
      onClose={onClose}
      label={artwork.title}
      applyText={translate('modal').cancelButton}
      supportedOrientations={supportedOrientations}
    >
      <PopupHead
        image={image}
        cover={<SensitiveContent source={image} contentRestricted={artwork.restricted} blurOnly />}
        chip={channel?.name}
        title={artwork.title}
        subtitle={artwork.artist.display_name}
      />
      {/* The audio guide may load late. Above the rows it doesn't move any of them during a press. */}
      {guide && isGuideOpen && (
        <AudioPlayer fileUrl={guide} fileName={artwork.educational_file?.title} onClose={closeDialog} />
      )}
      {guide && !isGuideOpen && (
        <PressableOpacity onPress={() => setDialog('audioGuide')} style={styles.guide}>
          <Icon name="headphones" size={24} color={accentColor} />
          <Text style={styles.guideText}>{translate('actionButtons').audioGuide}</Text>
        </PressableOpacity>
      )}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={[styles.rows, { maxHeight: Math.round(height * 0.6) }]}
      >
        {rows.map((row) => {
          // Without a channel the last argument is false, which has no effect: `channelPage`, the
          // one row that reads it, isn't listed then.
          const [icon, text] = describeArtworkRow(row, isSaved, channel?.type === 'AC');
          return (
            <PopupButton
              key={row}
              icon={icon}
              text={text}
              loading={row === loadingRow}
              onPress={actions[row]}
            />
          );
        })}
      </ScrollView>
      <AWsAddToPlaylistModal
        isOpen={dialog === 'playlists'}
        onClose={closeDialog}
        onAllModalClose={() => {
          closeDialog();
          // The dialog on top of the menu has to close first.
          setTimeout(onClose, CLOSING_TIME);
        }}
        artworks={[artwork]}
      />
      <ShareQRModal
        isOpen={dialog === 'qrCode'}
        onClose={closeDialog}
        image={image}
        author={artwork.artist.display_name}
        artName={artwork.title}
        link={getShareLink(artwork, channel)}
        type={ENTITIES.ARTWORK}
      />
    </AdaptedModal>
  );
}

/**
 * `rows` takes the height of its content up to the `maxHeight` set inline, which is 60% of the
 * window: at most 480 in a window 800 high. Longer lists scroll.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    rows: { flexGrow: 0, flexShrink: 1 },
    guide: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 10,
      height: 48,
      marginBottom: 10,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.accentColor,
    },
    guideText: { fontFamily: FONTS.medium, fontSize: 16, color: colors.accentColor },
  });
