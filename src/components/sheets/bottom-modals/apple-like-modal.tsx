/*
 * Builds a sheet from optional parts, in a fixed order: title, children, submit button, close
 * button and cross. Most parts appear only when their prop is given, so a bare call shows just the
 * children. Closing has two paths: `onClose` serves the visible controls and the backdrop,
 * `onWayBack` the system's back gestures. Nothing here closes the sheet by itself; it stays until
 * the caller sets `isOpen` to false, also after a submit.
 */
import type { ReactNode } from 'react';
import {
  type ModalProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { BottomWindow } from './bottom-window';

interface AppleLikeModalProps {
  isOpen: boolean;
  /** Called by the cross, the close button and a tap beside the sheet. */
  onClose?: () => void;
  /** Called by the back button and the Escape key, if they do more than `onClose`. */
  onWayBack?: () => void;
  /** Adds the submit button. */
  onSubmit?: () => void;
  /**
   * Empty or missing leaves the heading out. It is also the default for `label`, so a sheet with a
   * title is announced without further props.
   */
  titleText?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Announced for a sheet that draws its own title. */
  label?: string;
  submitText?: string;
  /** Adds the close button. */
  closeText?: string;
  /**
   * Applied after the sheet's own style and the bottom inset, so a `paddingBottom` given here
   * replaces the inset.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Independent of `closeText`: a sheet can have the cross, the close button, both or neither.
   */
  isCrossButtonShow?: boolean;
  submitButtonStyles?: StyleProp<ViewStyle>;
  submitButtonTextStyles?: StyleProp<TextStyle>;
  /**
   * Passed on to the button and also used to pick the grey style. `submitButtonStyles` comes after
   * that style, so a background given there shows in both states.
   */
  isSubmitButtonActive?: boolean;
  animationType?: ModalProps['animationType'];
  /** Doesn't dim the app behind the sheet. */
  withoutBackground?: boolean;
  children?: ReactNode;
}

/** A plain sheet at the bottom of the screen. Its content doesn't scroll by itself. */
export function AppleLikeModal({
  isOpen,
  onClose,
  onWayBack = onClose,
  onSubmit,
  titleText,
  titleStyle,
  label = titleText,
  submitText,
  closeText,
  contentContainerStyle,
  isCrossButtonShow = false,
  submitButtonStyles,
  submitButtonTextStyles,
  isSubmitButtonActive = true,
  animationType,
  withoutBackground = false,
  children,
}: AppleLikeModalProps) {
  // `onWayBack` and `label` take their defaults from parameters listed before them. The defaults
  // apply only to undefined: an empty `label` stays empty and doesn't fall back to the title.
  const [styles, , colors] = useStyles(createStyles);
  const insets = useSafeAreaInsets();

  // The top padding keeps even a tall sheet 36 below the safe area: with an inset of 47 it starts
  // no higher than 83. `withoutBackground` only makes the backdrop transparent; it is still there,
  // so a tap beside the sheet calls `onClose` as usual. The close button needs both its text and
  // `onClose`.
  return (
    <BottomWindow
      isOpen={isOpen}
      onClose={onWayBack}
      onBackdropPress={onClose}
      title={label}
      animationType={animationType}
      backdropStyle={withoutBackground && styles.clear}
      style={[styles.screen, { paddingTop: insets.top + 36 }]}
    >
      <View style={[styles.sheet, { paddingBottom: insets.bottom }, contentContainerStyle]}>
        {titleText ? (
          <Text role="heading" style={[styles.title, titleStyle]}>
            {titleText}
          </Text>
        ) : null}
        {children}
        {onSubmit && (
          <SubmitButton
            title={submitText}
            onPress={onSubmit}
            isActive={isSubmitButtonActive}
            style={[styles.submit, !isSubmitButtonActive && styles.inactive, submitButtonStyles]}
            titleStyle={[styles.buttonTitle, submitButtonTextStyles]}
          />
        )}
        {closeText && onClose ? (
          <SubmitButton
            title={closeText}
            onPress={onClose}
            style={styles.close}
            titleStyle={styles.buttonTitle}
          />
        ) : null}
        {isCrossButtonShow && (
          <PressableOpacity
            onPress={onClose}
            aria-label={translate('buttons').close}
            hitSlop={10}
            style={styles.cross}
          >
            <Icon name="x" size={26} color={colors.easyGrey} />
          </PressableOpacity>
        )}
      </View>
    </BottomWindow>
  );
}

/**
 * The title's side margins of 56 keep it clear of the cross, which takes 20 + 26 = 46 on the
 * right; equal margins on both sides keep the title centred. `screen` centres the sheet once the
 * window is wider than its `maxWidth`.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    clear: { backgroundColor: 'transparent' },
    screen: { alignItems: 'center' },
    sheet: {
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      flexShrink: 1,
      borderTopLeftRadius: 15,
      borderTopRightRadius: 15,
      backgroundColor: colors.extraBackground,
    },
    title: {
      marginVertical: 8,
      marginHorizontal: 56,
      textAlign: 'center',
      fontFamily: FONTS.medium,
      fontSize: 16,
      lineHeight: 43,
      color: colors.text,
    },
    cross: { position: 'absolute', top: 18, right: 20 },
    submit: {
      marginHorizontal: 40,
      marginTop: 10,
      borderRadius: 8,
      borderWidth: 1.5,
      borderColor: colors.accentColor,
      backgroundColor: colors.extraBackground,
    },
    inactive: { borderWidth: 0, backgroundColor: isDarkTheme ? colors.slateGray : colors.disabledGrey },
    close: { marginTop: 10, backgroundColor: colors.extraBackground },
    buttonTitle: {
      fontFamily: FONTS.bold,
      fontSize: 18,
      textTransform: 'none',
      color: colors.accentColor,
    },
  });
