/*
 * Puts a title bar, a list and one button into a window. The children become the list's data
 * through `Children.toArray`, which drops null and booleans and gives each row a key. A fragment
 * counts as a single child, so rows wrapped in one are rendered all at once. `useScrollHint`
 * follows the list through `scrollProps` and says when to show the hint over the window.
 */
import { Children, type ReactElement, type ReactNode } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showFocusedField } from '@/platform/keyboard';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { BlurredBackground } from './blurred-background';
import { BottomWindow } from './bottom-window';
import { useScrollHint } from './use-scroll-hint';
import { createWindowStyle, ScrollHint, TextButton, TitleBar } from './window-parts';

interface CustomModalProps {
  isOpen: boolean;
  onClose?: () => void;
  /** Called by the back button and the Escape key, if they do more than `onClose`. */
  onWayBack?: () => void;
  /** Called by the button instead of `onClose`. */
  onApply?: () => void;
  title?: string;
  applyText?: string;
  /** Several children become rows that are rendered when they come into view: there may be thousands. */
  children?: ReactNode;
  /**
   * Stops scrolling by touch; the children are still rendered as rows of the list.
   */
  disabledScroll?: boolean;
  isModalBackgroundBlur?: boolean;
  modalPosition?: 'center' | 'flex-end';
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The general-purpose window: a title, scrolling content and one button. Taps beside it do nothing. */
export function CustomModal({
  isOpen,
  onClose,
  onWayBack = onClose,
  onApply,
  title,
  applyText,
  children,
  disabledScroll = false,
  isModalBackgroundBlur = true,
  modalPosition = 'flex-end',
  contentContainerStyle,
}: CustomModalProps) {
  const [styles] = useStyles(createStyles);
  const insets = useSafeAreaInsets();
  const { isHintShown, scrollProps } = useScrollHint(true);
  // Either handler is enough for the button, and `onApply` wins if both are given. `onWayBack`
  // alone adds none. Without a button there is also no height limit of 85% and no scroll hint.
  const hasButton = Boolean(onClose ?? onApply);

  return (
    <BottomWindow
      isOpen={isOpen}
      onClose={onWayBack}
      title={title}
      style={[
        styles.screen,
        { justifyContent: modalPosition, paddingTop: insets.top + 10, paddingBottom: insets.bottom + 10 },
      ]}
    >
      <View style={[styles.window, !isModalBackgroundBlur && styles.plain, hasButton && styles.limited]}>
        {isModalBackgroundBlur && <BlurredBackground />}
        {title ? <TitleBar title={title} height={57} titleStyle={styles.title} /> : null}
        <FlatList
          {...scrollProps}
          onLayout={(event) => {
            // This handler stands after the spread and so replaces the one in `scrollProps`.
            // Without this call the hint would never learn the list's height.
            scrollProps.onLayout(event);
            showFocusedField();
          }}
          data={Children.toArray(children)}
          renderItem={({ item }) => item as ReactElement}
          initialNumToRender={20}
          scrollEnabled={!disabledScroll}
          keyboardShouldPersistTaps="handled"
          style={styles.scroll}
          contentContainerStyle={[styles.content, contentContainerStyle]}
        />
        {hasButton && (
          <View style={styles.buttons}>
            <TextButton text={applyText} onPress={onApply ?? onClose} />
          </View>
        )}
        {hasButton && isHintShown && <ScrollHint />}
      </View>
    </BottomWindow>
  );
}

/**
 * The list is only as tall as its rows, but shrinks and scrolls once the window reaches its limit,
 * so the button stays in view. With 700 of height available, a window with a button stops at 595.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    screen: { alignItems: 'center', paddingHorizontal: 10 },
    window: createWindowStyle(colors, isDarkTheme),
    plain: { backgroundColor: colors.background },
    limited: { maxHeight: '85%' },
    title: { color: colors.text },
    scroll: { flexGrow: 0, flexShrink: 1 },
    content: { paddingHorizontal: 38 },
    buttons: { flexDirection: 'row' },
  });
