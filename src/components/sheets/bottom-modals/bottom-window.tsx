import type { ReactNode } from 'react';
import { type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Backdrop } from '@/components/basics/backdrop';
import { PageModal } from '@/components/basics/page-modal';
import { TapShield } from '@/components/basics/tap-shield';
import { useKeyboardHeight } from '@/platform/keyboard';
import { ListBoundary } from '@/platform/list-boundary';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

const ORIENTATIONS: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
  'landscape-left',
  'landscape-right',
];

interface BottomWindowProps {
  isOpen?: boolean;
  /** The system's way back, the Escape key. */
  onClose?: () => void;
  /** A tap beside the window. */
  onBackdropPress?: () => void;
  /** For people who hear the screen. */
  title?: string;
  animationType?: ModalProps['animationType'];
  supportedOrientations?: ModalProps['supportedOrientations'];
  /** Hides the app behind the backdrop. */
  isOpaque?: boolean;
  backdropStyle?: StyleProp<ViewStyle>;
  /** Lays out the children over the whole screen; touches beside them reach the backdrop. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What all modal windows stand on: the dimmed app behind them and the room that the keyboard leaves. */
export function BottomWindow({
  isOpen = false,
  onClose,
  onBackdropPress,
  title,
  animationType = 'fade',
  supportedOrientations = ORIENTATIONS,
  isOpaque = false,
  backdropStyle,
  style,
  children,
}: BottomWindowProps) {
  const [styles] = useStyles(createStyles);
  const keyboardHeight = useKeyboardHeight();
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
      {/* Also while it goes: the second tap must neither press a row again nor reach the app below. */}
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
