/*
 * Shows a bottom menu with actions for the whole queue: adding art, switching between simple and
 * edit mode, and clearing. The parent owns the open state and the actions, and the menu only calls
 * back. Each row closes the menu first and starts its action after `CLOSING_TIME`, while the cross
 * just closes it.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { AdaptedModal } from '@/components/sheets/bottom-modals/adapted-modal';
import { CLOSING_TIME } from '@/components/sheets/bottom-modals/closing-time';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

interface TVRemoteActionsModalProps {
  isOpened: boolean;
  closeModal: () => void;
  /**
   * Decides the text of the second row: true offers editing the queue, false the way back to the
   * simple mode. The press calls the same toggle in both cases.
   */
  isSimpleQueueMode: boolean;
  toggleSimpleQueueMode: () => void;
  openAddArtModal: () => void;
  /** Undefined if there is nothing to clear. */
  clearAllQueue?: () => void;
}

/** Menu for the whole queue of a TV. */
export function TVRemoteActionsModal({
  isOpened,
  closeModal,
  isSimpleQueueMode,
  toggleSimpleQueueMode,
  openAddArtModal,
  clearAllQueue,
}: TVRemoteActionsModalProps) {
  const [styles, , colors] = useStyles(createStyles);
  // All texts of the rows and the cross come from the `buttons` group; only the menu's label is
  // taken from the remote's tabs.
  const texts = translate('buttons');
  // Runs once the menu has closed: the action may open a dialog.
  const closing = (action: () => void) => () => {
    closeModal();
    // The timer isn't cleared when the menu unmounts, so the action still runs if the parent
    // removes the menu on closing. It is the function from the render in which the row was
    // pressed, not a later one.
    setTimeout(action, CLOSING_TIME);
  };
  return (
    <AdaptedModal isOpen={isOpened} onClose={closeModal} label={translate('appleTVRemote').tabs.queueTab}>
      <View style={styles.rows}>
        <Row icon="plus-circle" text={texts.addArt} onPress={closing(openAddArtModal)} isLight />
        <Row
          icon="edit-1"
          text={isSimpleQueueMode ? texts.editQueue : texts.backToSimpleMode}
          onPress={closing(toggleSimpleQueueMode)}
        />
        {clearAllQueue && <Row icon="delete" text={texts.clearAllQueue} onPress={closing(clearAllQueue)} />}
      </View>
      <PressableOpacity aria-label={texts.close} hitSlop={10} onPress={closeModal} style={styles.close}>
        <Icon name="x" size={26} color={colors.icon} />
      </PressableOpacity>
    </AdaptedModal>
  );
}

interface RowProps {
  icon: IconName;
  text: string;
  onPress: () => void;
  /**
   * Sets the row apart with the accent color and a background; without it, text and icons take the
   * title color.
   */
  isLight?: boolean;
}

function Row({ icon, text, onPress, isLight = false }: RowProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  // One color for both icons and the text, so a row can't end up with mixed colors.
  const color = isLight ? accentColor : colors.title;
  return (
    // Debounced: the menu can still be pressed while it closes.
    <PressableOpacity withDebounce onPress={onPress} style={[styles.row, isLight && styles.light]}>
      <Icon name={icon} size={vs(24)} color={color} />
      <Text style={[styles.text, { color }]}>{text}</Text>
      <Icon name="chevron-right" size={vs(22)} color={color} />
    </PressableOpacity>
  );
}

/**
 * Used by the menu and by its rows. `close` is positioned absolutely and takes no height from the
 * rows, and `text` fills the free width, which pushes the chevron to the right edge.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    rows: { gap: vs(8), paddingTop: vs(34), paddingBottom: vs(14) },
    close: { position: 'absolute', top: 14, right: 14 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(14),
      paddingHorizontal: hs(16),
      height: vs(54),
      borderRadius: 10,
    },
    light: { backgroundColor: colors.componentBackground },
    text: { flex: 1, fontFamily: FONTS.bold, fontSize: vs(15), textTransform: 'uppercase' },
  });
