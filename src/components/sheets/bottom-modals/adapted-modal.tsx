/*
 * Shows any content in a sheet at the bottom, with an optional button below it. `BottomWindow`
 * supplies the backdrop, the keyboard space and the back handling; this code adds the margins, the
 * ground and the button. The backdrop, the back button and the sheet's own button all end in
 * `onClose`, so a caller can't tell them apart.
 */
import type { ReactNode } from 'react';
import {
  type ModalProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { BlurredBackground } from './blurred-background';
import { BottomWindow } from './bottom-window';
import { createWindowStyle, TextButton } from './window-parts';

/**
 * Also taken off twice in wide windows: if MAX_SCREEN_WIDTH were 500, a window of 700 would get
 * margins of (700 - 40 - 500) / 2 = 80. Just above the limit, at 520, the result would be -10,
 * which `Math.max` turns into 0.
 */
const SIDE_MARGIN = 20;

interface AdaptedModalProps {
  isOpen: boolean;
  onClose: () => void;
  /** Announced when the sheet opens. */
  label?: string;
  children?: ReactNode;
  /** Adds the button, which closes the sheet whatever its label says. */
  applyText?: string;
  supportedOrientations?: ModalProps['supportedOrientations'];
  /**
   * False replaces the blur by a plain colour with rounder corners.
   */
  withBlur?: boolean;
  /**
   * False lets the sheet reach both sides at every window width.
   */
  withMargins?: boolean;
  animationType?: ModalProps['animationType'];
  /**
   * Applied last, so it can override the side margins and the bottom inset.
   */
  containerStyles?: StyleProp<ViewStyle>;
}

/** A small margin in narrow windows; in wide ones the sheet is centred. */
const getSideMargin = (windowWidth: number) =>
  windowWidth <= MAX_SCREEN_WIDTH
    ? SIDE_MARGIN
    : Math.max(0, (windowWidth - 2 * SIDE_MARGIN - MAX_SCREEN_WIDTH) / 2);

/** A sheet for menus that fits every orientation. */
export function AdaptedModal({
  isOpen,
  onClose,
  label,
  children,
  applyText,
  supportedOrientations,
  withBlur = true,
  withMargins = true,
  animationType,
  containerStyles,
}: AdaptedModalProps) {
  const [styles] = useStyles(createStyles);
  const insets = useSafeAreaInsets();
  // Windows lie over the whole browser window, which can be wider than the app.
  const { width } = useWindowDimensions();

  return (
    <BottomWindow
      isOpen={isOpen}
      onClose={onClose}
      onBackdropPress={onClose}
      title={label}
      animationType={animationType}
      supportedOrientations={supportedOrientations}
      style={{ paddingTop: insets.top }}
    >
      <View
        style={[
          styles.container,
          { paddingBottom: insets.bottom, marginHorizontal: withMargins ? getSideMargin(width) : 0 },
          containerStyles,
        ]}
      >
        <View style={[styles.window, !withBlur && styles.plain]}>
          {withBlur && <BlurredBackground />}
          <View style={styles.content}>{children}</View>
          {applyText ? (
            <View style={styles.buttons}>
              <TextButton text={applyText} onPress={onClose} textStyle={styles.buttonText} />
            </View>
          ) : null}
        </View>
      </View>
    </BottomWindow>
  );
}

/**
 * `maxWidth` is unset because the margins alone decide the width here. `box-none` lets taps in
 * those margins through to the backdrop, which closes the sheet.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    container: { flexShrink: 1, pointerEvents: 'box-none' },
    window: { ...createWindowStyle(colors, isDarkTheme), maxWidth: undefined },
    plain: { borderRadius: 30, backgroundColor: colors.extraBackground },
    content: { flexShrink: 1, paddingTop: 14, paddingHorizontal: 14 },
    buttons: { flexDirection: 'row' },
    buttonText: { fontFamily: FONTS.bold },
  });
