/*
 * Lists the places that something can be added to, as rows in a bottom sheet. The callbacks that
 * the parent passes decide on the rows: a missing callback means a missing row. Pressing a row
 * first asks the parent to close the sheet, then runs the callback after `CLOSING_TIME`, with a
 * fixed origin where the callback takes one. The sheet keeps no state of its own, so changes of
 * `isOpen` and `isSubscribed` must come from the parent.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { AdaptedModal } from '@/components/sheets/bottom-modals/adapted-modal';
import { CLOSING_TIME } from '@/components/sheets/bottom-modals/closing-time';
import { PopupButton } from '@/components/sheets/bottom-modals/popup-button';
import type { Entity } from '@/messaging/analytics/content-events';
import { ANALYTICS_ORIGINS, ENTITIES, PLAYLIST_ORIGINS, QUEUE_ORIGINS } from '@/messaging/analytics/names';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

interface AddToModalProps {
  isOpen: boolean;
  onClose: () => void;
  type: Entity;
  // Each callback adds its row, and is called after the sheet has closed.
  onAddToPlaylist?: (origin: string) => void;
  onAddToQueue?: (origin: string) => void;
  /** Saves the channel to the person's area, or removes it. */
  toggleChannelSubscribe?: (origin: string) => void;
  isSubscribed?: boolean;
  onPlayOnScreen?: () => void;
}

/**
 * Picks the label by what pressing will do: an unsaved artcast offers saving, a saved one removal.
 * Types other than `ARTCAST` take the catalogue's texts.
 */
function subscriptionText(type: Entity, isSubscribed: boolean) {
  const { saveArtcast, addCatalog } = translate('actionButtons');
  const { unsubscibeFromArtcast, unsubscibeFromCatalog } = translate('buttons');
  if (type === ENTITIES.ARTCAST) return isSubscribed ? unsubscibeFromArtcast : saveArtcast;
  return isSubscribed ? unsubscibeFromCatalog : addCatalog;
}

/** Sheet with everything that a work or a channel can be added to. */
export function AddToModal({
  isOpen,
  onClose,
  type,
  onAddToPlaylist,
  onAddToQueue,
  toggleChannelSubscribe,
  isSubscribed = false,
  onPlayOnScreen,
}: AddToModalProps) {
  const [styles] = useStyles(createStyles);
  const title = translate('titles').addTo;

  // Returns undefined without an action, which React renders as nothing. The calls below therefore
  // wrap a callback only if it is there: an unconditional arrow function would show a row that
  // does nothing.
  const row = (icon: IconName, text: string, action?: () => void) => {
    // Closing comes first because an action may open another dialog. In `ArtActionButtons` both go
    // through one state, so closing after the action would wipe the dialog just opened.
    const press = () => {
      onClose();
      setTimeout(() => action?.(), CLOSING_TIME);
    };
    return action && <PopupButton icon={icon} text={text} onPress={press} />;
  };
  const { addToPlaylist, addToQueue } = translate('actionButtons');
  return (
    <AdaptedModal isOpen={isOpen} onClose={onClose} label={title} applyText={translate('buttons').close}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <ScrollView style={styles.rows}>
        {row(
          'add-to-a-playlist',
          addToPlaylist,
          onAddToPlaylist && (() => onAddToPlaylist(PLAYLIST_ORIGINS.ADD_TO)),
        )}
        {row('add-to-queue', addToQueue, onAddToQueue && (() => onAddToQueue(QUEUE_ORIGINS.ADD_TO)))}
        {row(
          'bookmark',
          subscriptionText(type, isSubscribed),
          toggleChannelSubscribe && (() => toggleChannelSubscribe(ANALYTICS_ORIGINS.ADD_TO)),
        )}
        {row('send-to-screen', translate('buttons').sendToScreen, onPlayOnScreen)}
      </ScrollView>
    </AdaptedModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: {
      marginBottom: 8,
      fontFamily: FONTS.medium,
      fontSize: 18,
      letterSpacing: 0.88,
      textAlign: 'center',
      color: colors.title,
    },
    rows: { flexGrow: 0, flexShrink: 1 },
  });
