/*
 * Shows options in a window: a title bar on top, a scrolling middle and a row of buttons below.
 * The parent owns the open state, so closing and applying are only reported through callbacks.
 * Pressing outside the window closes it on iOS only. The middle reports its size and scrolling to
 * useScrollHint, which decides when ScrollHint is drawn over the list.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isAndroid, isIOS, MAX_IPAD_WIDTH } from '@/theme/metrics';

import { BlurredBackground } from './blurred-background';
import { BottomWindow } from './bottom-window';
import { useScrollHint } from './use-scroll-hint';
import { createWindowStyle, ScrollHint, TextButton, TitleBar } from './window-parts';

interface ModalSelectMenuProps {
  isOpen: boolean;
  /**
   * The cancel button calls this too, so it must not apply the options. It isn't called after
   * onSubmit: a parent that wants the sheet to close then has to do so itself.
   */
  onClose: () => void;
  /** Without it there is no button to apply the options. */
  onSubmit?: () => void;
  title?: string;
  children?: ReactNode;
}

/** A sheet of options that take effect when they are applied. */
export function ModalSelectMenu({
  isOpen,
  onClose,
  onSubmit,
  title = translate('modal').changeViewTitle,
  children,
}: ModalSelectMenuProps) {
  const [styles] = useStyles(createStyles);
  const insets = useSafeAreaInsets();
  // The spread scrollProps carry the measuring handlers; without them both heights stay 0 and the
  // hint never shows. With a view of 300, content of 302 shows no hint and content of 303 does.
  const { isHintShown, scrollProps } = useScrollHint(false);

  return (
    <BottomWindow
      isOpen={isOpen}
      onClose={onClose}
      onBackdropPress={isIOS ? onClose : undefined}
      title={title}
      style={[styles.screen, { paddingTop: 110 + insets.top, paddingBottom: insets.bottom || 10 }]}
    >
      <View style={styles.window}>
        <BlurredBackground />
        <TitleBar title={title} height={56} titleStyle={styles.bold} />
        <ScrollView
          {...scrollProps}
          keyboardShouldPersistTaps="handled"
          style={styles.scroll}
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
        <View style={styles.buttons}>
          <TextButton
            text={translate('modal').cancelButton}
            onPress={onClose}
            style={isAndroid && styles.narrow}
            textStyle={[styles.bold, styles.close]}
          />
          {onSubmit && (
            <TextButton text={translate('modal').applyButton} onPress={onSubmit} textStyle={styles.bold} />
          )}
        </View>
        {isHintShown && <ScrollHint />}
      </View>
    </BottomWindow>
  );
}

/**
 * A short list leaves the window low, while a long one shrinks and scrolls, so the buttons stay in
 * view. On Android the cancel button stops at 120 and the apply button takes the rest of the row.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    // As wide as the app, which is narrower than a computer's window.
    screen: {
      alignItems: 'flex-start',
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_IPAD_WIDTH,
      paddingHorizontal: 10,
    },
    window: createWindowStyle(colors, isDarkTheme),
    scroll: { flexGrow: 0, flexShrink: 1 },
    content: { paddingTop: 30, paddingHorizontal: 38 },
    buttons: { flexDirection: 'row', justifyContent: 'center' },
    narrow: { maxWidth: 120 },
    bold: { fontFamily: FONTS.bold },
    close: { color: colors.title },
  });
