import { type ReactNode, useEffect } from 'react';
import { type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Backdrop } from '@/components/basics/backdrop';
import { PageModal } from '@/components/basics/page-modal';
import { TapShield } from '@/components/basics/tap-shield';
import { useKeyboardHeight } from '@/platform/keyboard';
import { ListBoundary } from '@/platform/list-boundary';
import { store } from '@/store/store';
import { clearPassingToasts } from '@/store/toast';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface BottomWindowProps {
  isOpen?: boolean;
  /** Called by the back button and the Escape key. */
  onClose?: () => void;
  /** Called by a tap beside the window. */
  onBackdropPress?: () => void;
  /** For screen readers. */
  title?: string;
  animationType?: ModalProps['animationType'];
  supportedOrientations?: ModalProps['supportedOrientations'];
  /** Hides the app behind the backdrop. */
  isOpaque?: boolean;
  backdropStyle?: StyleProp<ViewStyle>;
  /** Style of the full-screen container around the children; touches beside them reach the backdrop. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The base of all modal windows: dims the app behind them and makes room for the keyboard. */
export function BottomWindow({
  isOpen = false,
  onClose,
  onBackdropPress,
  title,
  animationType = 'fade',
  supportedOrientations,
  isOpaque = false,
  backdropStyle,
  style,
  children,
}: BottomWindowProps) {
  const [styles] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  // The content keeps clear of the safe area by itself.
  const keyboardHeight = Math.max(0, useKeyboardHeight() - bottom);

  // Toasts lie above all windows: one about what was done before would cover this one's buttons.
  useEffect(() => {
    if (isOpen) store.dispatch(clearPassingToasts());
  }, [isOpen]);

  return (
    <PageModal
      visible={isOpen}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={animationType}
      supportedOrientations={supportedOrientations}
      onRequestClose={onClose}
      aria-label={title}
    >
      {isOpaque && <View style={styles.cover} />}
      <Backdrop onPress={onBackdropPress} style={[styles.backdrop, backdropStyle]} />
      <View style={[styles.column, { paddingBottom: keyboardHeight }]}>
        <View style={[styles.column, style]}>
          <ListBoundary>{children}</ListBoundary>
        </View>
      </View>
      {/* Also while the window closes: the second tap of a double tap must neither press a row again nor reach the app below. */}
      <TapShield key={`${isOpen}`} />
    </PageModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    cover: { position: 'absolute', inset: 0, backgroundColor: colors.background },
    backdrop: { backgroundColor: colors.modalBlackBackground },
    column: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  });
