/*
 * Lays out a whole form page: a header, scrolling fields and a footer that stays in place. Padding
 * the page by the keyboard's height shrinks the scroll area and lifts the footer; the layout
 * change then brings the focused field back into view. While saving, the fields are blocked, but
 * header and footer are not.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KEYBOARD_DISMISS_MODE, showFocusedField } from '@/platform/keyboard';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { FORM_PADDING, MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { HeldFields } from './held-fields';
import { useFormEdge } from './use-form-edge';

interface FormScreenProps {
  header: ReactNode;
  /** Stays visible below the scrolling fields, such as a `FormBar`. */
  footer?: ReactNode;
  /**
   * Blocks only the children; a button in the footer has to handle saving by itself.
   */
  isSaving?: boolean;
  children: ReactNode;
}

/** A screen with one form. Keeps the focused field above the keyboard. */
export function FormScreen({ header, footer, isSaving = false, children }: FormScreenProps) {
  const [styles] = useStyles(createStyles);
  const { keyboard, inset, floats } = useFormEdge();
  return (
    <View style={[styles.screen, { paddingBottom: keyboard }]}>
      {header}
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={KEYBOARD_DISMISS_MODE}
        onLayout={() => showFocusedField()}
        contentContainerStyle={[styles.content, { paddingBottom: inset + floats + 24 }]}
      >
        <HeldFields isSaving={isSaving} style={styles.column}>
          {children}
        </HeldFields>
      </ScrollView>
      {footer}
    </View>
  );
}

/**
 * Growing content lets a short form fill the height. The column is centred and stops at the
 * maximum width on wide windows.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    content: { flexGrow: 1, alignItems: 'center' },
    column: { flexGrow: 1, width: '100%', maxWidth: MAX_SCREEN_WIDTH, paddingHorizontal: FORM_PADDING },
  });
