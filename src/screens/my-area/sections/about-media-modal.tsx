/*
 * Draws a sheet with a heading, a close button and two paragraphs on media items. It holds no
 * state: the owner passes whether it is open, and each way of closing it calls the owner back.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { AdaptedModal } from '@/components/sheets/bottom-modals/adapted-modal';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/**
 * Used both as the modal's label and as the visible heading, so the two stay the same.
 */
const TITLE = 'About Media';

interface AboutMediaModalProps {
  isOpened: boolean;
  /**
   * Has to make `isOpened` false while the modal is open. The close button and the modal's own
   * `onClose` both rely on it alone.
   */
  toggleModal: () => void;
}

/** Explains to businesses what a media item is. */
export function AboutMediaModal({ isOpened, toggleModal }: AboutMediaModalProps) {
  const [styles, , colors] = useStyles(createStyles);
  // The paragraphs are fixed text, and only the close button's label is translated. The 60 seconds
  // are plain wording too, not read from a setting, so a new default duration means editing the
  // sentence.
  return (
    <AdaptedModal
      isOpen={isOpened}
      onClose={toggleModal}
      label={TITLE}
      withBlur={false}
      withMargins={false}
      animationType="slide"
    >
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <PressableOpacity
          aria-label={translate('buttons').close}
          hitSlop={10}
          onPress={toggleModal}
          style={styles.close}
        >
          <Icon name="x" size={28} color={colors.text} />
        </PressableOpacity>
      </View>
      <View style={styles.body}>
        <Icon name="info" size={26} color={colors.text} />
        <View style={styles.texts}>
          <Text style={styles.text}>
            A <Text style={styles.bold}>Media Item</Text> can be used for ads, signage messages, and
            announcements and can be integrated into playlists alongside artworks.
          </Text>
          <Text style={styles.text}>
            By default, images are displayed for 60 seconds, while videos play for their original duration.
            You can adjust these settings later in{' '}
            <Text style={[styles.bold, styles.underlined]}>Display Settings</Text>.
          </Text>
        </View>
      </View>
    </AdaptedModal>
  );
}

/**
 * The close button is positioned absolutely, so it takes no room in the header and the title stays
 * centred. `flex: 1` on the texts makes the paragraphs wrap beside the icon instead of running
 * past the edge.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
    title: {
      fontFamily: FONTS.bold,
      fontSize: 18,
      textTransform: 'uppercase',
      color: colors.title,
    },
    close: { position: 'absolute', right: 6 },
    body: { flexDirection: 'row', gap: 14, paddingVertical: 20, paddingHorizontal: 6 },
    texts: { flex: 1, gap: 20 },
    text: { fontFamily: FONTS.book, fontSize: 16, lineHeight: 22, color: colors.text },
    bold: { fontFamily: FONTS.bold },
    underlined: { textDecorationLine: 'underline' },
  });
