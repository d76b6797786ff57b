import { type ReactNode, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BlurredBackground } from '@/components/sheets/bottom-modals/blurred-background';
import { BottomWindow } from '@/components/sheets/bottom-modals/bottom-window';
import { createWindowStyle, TextButton, TitleBar } from '@/components/sheets/bottom-modals/window-parts';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isIOS } from '@/theme/metrics';

interface RegModalProps {
  isOpen?: boolean;
  /** Called by the cancel button, a tap beside the sheet and, without `onApply`, the apply button. */
  onClose: () => void;
  onApply?: () => void;
  title?: string;
  children?: ReactNode;
  applyText: string;
  /** Adds a cancel button with this text. */
  cancelText?: string;
  /** Lets the screen behind show through. */
  transparent?: boolean;
}

/** The sheet of the form's pickers, also used for questions with one or two answers. */
export function RegModal({
  isOpen = false,
  onClose,
  onApply,
  title,
  children,
  applyText,
  cancelText,
  transparent = false,
}: RegModalProps) {
  const [styles] = useStyles(createStyles);
  const insets = useSafeAreaInsets();
  const [maxHeight] = useState(() => Dimensions.get('window').height * 0.81);

  return (
    <BottomWindow
      isOpen={isOpen}
      onClose={onClose}
      onBackdropPress={onClose}
      title={title}
      isOpaque={!transparent}
      style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom + (isIOS ? 0 : 20) }]}
    >
      <View style={[styles.sheet, { maxHeight }]}>
        <BlurredBackground />
        {title ? <TitleBar title={title} height={60} /> : null}
        {children}
        <View style={styles.buttons}>
          {cancelText ? <TextButton text={cancelText} onPress={onClose} textStyle={styles.cancel} /> : null}
          <TextButton text={applyText} onPress={onApply ?? onClose} />
        </View>
      </View>
    </BottomWindow>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    screen: { alignItems: 'center', paddingHorizontal: 12 },
    sheet: createWindowStyle(colors, isDarkTheme),
    buttons: { flexDirection: 'row', alignItems: 'center', height: 60 },
    cancel: { color: colors.inverse },
  });
