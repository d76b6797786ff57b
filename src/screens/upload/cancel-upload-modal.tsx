/*
 * Asks in a window at the bottom whether an upload should really be cancelled. It keeps no state
 * of its own: the caller opens and closes it through `isOpen`, and each answer is passed on as a
 * callback. Pressing the backdrop counts as "no", so an upload can't be cancelled by a stray tap
 * beside the window.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { BlurredBackground } from '@/components/sheets/bottom-modals/blurred-background';
import { BottomWindow } from '@/components/sheets/bottom-modals/bottom-window';
import { createWindowStyle, TextButton, TitleBar } from '@/components/sheets/bottom-modals/window-parts';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface CancelUploadModalProps {
  isOpen: boolean;
  onClose: () => void;
  /**
   * Called for "yes" alone and without `onClose`, so the caller must also set `isOpen` back to
   * false.
   */
  onSubmit: () => void;
}

export function CancelUploadModal({ isOpen, onClose, onSubmit }: CancelUploadModalProps) {
  const [styles] = useStyles(createStyles);
  // Added to a fixed margin of 10: with a bottom inset of 34, the window ends 44 above the edge.
  const insets = useSafeAreaInsets();
  const { cancelAwUpload, downloadCancelQuestion } = translate('uploadArtwork');
  const { no, yes } = translate('buttons');
  return (
    <BottomWindow
      isOpen={isOpen}
      onClose={onClose}
      onBackdropPress={onClose}
      title={cancelAwUpload}
      style={[styles.screen, { paddingBottom: insets.bottom + 10 }]}
    >
      <View style={styles.window}>
        <BlurredBackground />
        <TitleBar title={cancelAwUpload} height={57} />
        <Text style={styles.question}>{downloadCancelQuestion}</Text>
        <View style={styles.buttons}>
          <TextButton text={no} onPress={onClose} textStyle={styles.no} />
          <TextButton text={yes} onPress={onSubmit} />
        </View>
      </View>
    </BottomWindow>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    screen: { alignItems: 'center', paddingHorizontal: 10 },
    window: createWindowStyle(colors, isDarkTheme),
    question: {
      padding: 24,
      fontFamily: FONTS.book,
      fontSize: 16,
      textAlign: 'center',
      color: colors.text,
    },
    buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.tabBarTopBorder },
    no: { color: colors.text },
  });
