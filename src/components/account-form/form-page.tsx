import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useKeyboardHeight } from '@/platform/keyboard';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { FORM_PADDING, isIOS, MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { AuthHeader } from '../header/auth-header';

interface FormPageProps {
  title: string;
  children: ReactNode;
}

/** A screen that is one form. The field with the focus stays clear of the keyboard. */
export function FormPage({ title, children }: FormPageProps) {
  const [styles] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  return (
    // iOS moves the content itself; elsewhere the visible part shrinks.
    <View style={[styles.screen, !isIOS && { paddingBottom: keyboardHeight }]}>
      <AuthHeader title={title} />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        <View style={styles.column}>{children}</View>
      </ScrollView>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    content: { flexGrow: 1, alignItems: 'center' },
    column: { flexGrow: 1, width: '100%', maxWidth: MAX_SCREEN_WIDTH, paddingHorizontal: FORM_PADDING },
  });
