/*
 * Shows a panel under the queue's selection that acts on the chosen works together: remove, add to
 * a playlist, save, or open the menu of a single one. The selection itself belongs to the parent;
 * the panel gets it as rows and asks for changes through callbacks. With nothing selected it stays
 * mounted at zero height, so that opening and closing can both be animated.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { saveArtworks } from '@/actions/own-lists/save-artwork';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { AWsAddToPlaylistModal } from '@/components/menus/add-to-playlist/add-to-playlist-modal';
import { logAddToPlaylist } from '@/messaging/analytics/content-events';
import { ENTITIES, PLAYLIST_ORIGINS } from '@/messaging/analytics/names';
import { systemAlert } from '@/platform/system-alert';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

import type { ArtworkRow } from './queue-rows';

interface MagnetVideoArtworksArrayActionsProps {
  /**
   * An empty array closes the panel.
   */
  selected: ArtworkRow[];
  /**
   * Tells which row holds the current work, which `remove` leaves in the queue.
   */
  isPlaying: (row: ArtworkRow) => boolean;
  /** Absent when one of them can't be removed. */
  onRemove?: (rows: ArtworkRow[]) => void;
  /**
   * Takes one row, so its button is enabled only for a selection of exactly one.
   */
  onMenu: (row: ArtworkRow) => void;
  /**
   * Drops the selection, which closes the panel. Called by the button with the cross and after
   * saving.
   */
  onClear: () => void;
}

/**
 * The line with the count (26) and the buttons (54). The bottom inset is added to it: with an
 * inset of 34 the open panel is 114 high.
 */
const HEIGHT = 80;

/** Actions for all selected works. Shown while anything is selected. */
export function MagnetVideoArtworksArrayActions({
  selected,
  isPlaying,
  onRemove,
  onMenu,
  onClear,
}: MagnetVideoArtworksArrayActionsProps) {
  const [styles, , colors] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const [isAddingToPlaylist, setIsAddingToPlaylist] = useState(false);
  // Needs the check for an empty selection, because `every` is true for an empty array. The set
  // saves a search through the wishlist for each work, and isn't filled while nothing is selected.
  // With works 1 and 2 selected and 2 and 3 saved, the answer is false.
  const areAllSaved = useAppSelector(({ myArea }) => {
    const saved = new Set(selected.length ? myArea.wishlist.map(({ id }) => id) : []);
    return selected.length > 0 && selected.every(({ artwork }) => saved.has(artwork.id));
  });
  const texts = translate('videoPlayer');
  const artworks = selected.map(({ artwork }) => artwork);
  const isOpen = selected.length > 0;

  // Removes what it can and explains the rest: of three rows with the current one among them, two
  // go and the alert appears. If only the current one is selected, there is just the alert.
  const remove = () => {
    const removable = selected.filter((row) => !isPlaying(row));
    if (removable.length < selected.length) systemAlert(texts.cannotDeleteCurrent);
    if (removable.length) onRemove?.(removable);
  };
  // The selection stays, as the modal takes its works from it.
  const addToPlaylist = () => {
    logAddToPlaylist(PLAYLIST_ORIGINS.QUEUE_CTA, ENTITIES.ARTWORK, null, artworks);
    setIsAddingToPlaylist(true);
  };
  // When all are saved already, a press does nothing and keeps the selection. Otherwise the
  // selection is dropped at once, without waiting for the saving; `artworks` still holds the works
  // of this render.
  const save = () => {
    if (areAllSaved) return;
    void saveArtworks(artworks);
    onClear();
  };

  // `inert` and `aria-hidden` keep the closed panel's buttons away from focus and screen readers,
  // since they are still mounted. The modal stands beside the panel, not in it, so it is neither
  // clipped nor made inert with it.
  return (
    <>
      <Animated.View
        inert={!isOpen}
        aria-hidden={!isOpen}
        style={[styles.panel, opening.panel, isOpen ? { height: HEIGHT + bottom } : styles.closed]}
      >
        <Text role="status" style={styles.count}>
          {`${selected.length} ${selected.length > 1 ? texts.artworks : texts.artwork} ${texts.selected}`}
        </Text>
        <View style={styles.buttons}>
          {onRemove && <ActionButton icon="delete-from-queue" label={texts.remove} onPress={remove} />}
          <ActionButton icon="add-to-a-playlist" label={texts.addToPlaylist} onPress={addToPlaylist} />
          <ActionButton
            icon={areAllSaved ? 'saved' : 'bookmark'}
            label={areAllSaved ? texts.inFavorites : texts.addToFavorites}
            onPress={save}
          />
          <ActionButton
            icon="more-horizontal"
            label={texts.more}
            isDisabled={selected.length !== 1}
            onPress={() => onMenu(selected[0])}
          />
          <PressableOpacity
            aria-label={translate('controls').clearSelection}
            onPress={onClear}
            style={styles.close}
          >
            <Icon name="x" size={34} color={colors.title} />
          </PressableOpacity>
        </View>
      </Animated.View>
      <AWsAddToPlaylistModal
        isOpen={isAddingToPlaylist}
        onClose={() => setIsAddingToPlaylist(false)}
        artworks={artworks}
      />
    </>
  );
}

interface ActionButtonProps {
  icon: IconName;
  label: string;
  /**
   * Dims the button to half its opacity besides blocking presses.
   */
  isDisabled?: boolean;
  onPress: () => void;
}

function ActionButton({ icon, label, isDisabled = false, onPress }: ActionButtonProps) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <PressableOpacity
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.button, isDisabled && styles.disabled]}
    >
      <Icon name={icon} size={26} color={accentColor} />
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    panel: { overflow: 'hidden', backgroundColor: colors.background },
    closed: { height: 0, opacity: 0 },
    count: {
      height: 26,
      fontFamily: FONTS.mediumItalic,
      fontSize: 14,
      lineHeight: 26,
      textAlign: 'center',
      color: colors.accentColor,
    },
    buttons: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-evenly',
      height: 54,
      borderTopWidth: 0.5,
      borderColor: colors.separator,
    },
    button: { alignItems: 'center', gap: 4 },
    disabled: { opacity: 0.5 },
    label: { fontFamily: FONTS.medium, fontSize: 12, color: colors.accentColor },
    close: { marginHorizontal: 10 },
  });

/**
 * Always applied, so the change between `closed` and the open height glides in both directions.
 */
const opening = css.create({
  panel: { transitionProperty: ['height', 'opacity'], transitionDuration: '300ms' },
});
