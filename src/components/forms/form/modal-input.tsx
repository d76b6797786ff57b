/*
 * Shows a long text as a box with a character count, and edits it in a separate modal window. The
 * parent owns the text: each edit goes straight to onChangeText and comes back through value to
 * both the box and the editor. So there is no draft, and closing the editor, by whatever way,
 * keeps what was typed. The length limit is mainly a warning: text that is already longer is
 * marked but never cut here.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Backdrop } from '@/components/basics/backdrop';
import { PageModal } from '@/components/basics/page-modal';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { OPENING_TIME, TextInput, type TextInputHandle } from '@/components/basics/text/text-input';
import { easeLayout } from '@/platform/eased-layout';
import { useKeyboardHeight } from '@/platform/keyboard';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

interface ModalInputProps extends TextInputProps {
  title?: string;
  value?: string;
  /**
   * Called for each edit, not once on closing.
   */
  onChangeText: (text: string) => void;
  maxLength?: number;
  /** Height of the box on the form; null makes it a single line. */
  height?: number | null;
  /**
   * Only adds a mark to the title; an empty text isn't refused here.
   */
  required?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  /**
   * Applies to the text in the box on the form, not to the editor.
   */
  inputStyles?: StyleProp<TextStyle>;
  setIsInputInFullscreen?: (isOpen: boolean) => void;
  withAnimation?: boolean;
}

/** Margin around the editor; a tap on it closes the editor. */
const MARGIN = 20;

/** Field for a long text: a box that opens an editor over the whole window. */
export function ModalInput({
  title,
  value = '',
  onChangeText,
  placeholder,
  maxLength = 2500,
  height = 300,
  required = false,
  containerStyles,
  inputStyles,
  setIsInputInFullscreen,
  withAnimation = true,
  autoFocus = false,
  ...textOptions
}: ModalInputProps) {
  const [styles, accentColor] = useStyles(createStyles);
  // With autoFocus the editor is open from the start. The prop is taken out of the text options,
  // so the input inside doesn't get it and is focused by the editor's timer instead.
  const [isOpen, setIsOpen] = useState(autoFocus);

  // An effect event sees the parent's newest callback without making it a dependency. A callback
  // created anew on each render would otherwise run the effect each time.
  const tell = useEffectEvent(() => setIsInputInFullscreen?.(isOpen));
  // Also runs after mounting, so the parent hears the initial state, usually false, before any
  // press.
  useEffect(() => tell(), [isOpen]);

  // Every opening and closing goes through here, so that the layout easing is requested before the
  // state changes.
  const toggle = (isOpening: boolean) => {
    if (withAnimation) easeLayout();
    setIsOpen(isOpening);
  };

  // Exactly the limit is still fine: with 2500, a text of 2500 passes and one of 2501 is marked.
  // The length counts UTF-16 units, so many emoji count as two or more.
  const isTooLong = value.length > maxLength;
  const limitNote = isTooLong ? translate('inputs').maxLengthCharacters : '';
  // Used above the box and in the editor alike. A title "About" with 12 characters gives "About
  // (12/2500)", and the note follows once the text is too long.
  const countedTitle = `${title ?? ''} (${value.length}/${maxLength}) ${limitNote}`;
  const warning = isTooLong && { color: accentColor };

  return (
    <View style={containerStyles}>
      <Text style={[styles.title, warning]}>
        {countedTitle}
        {required && <Text style={{ color: accentColor }}>*</Text>}
      </Text>
      {/* A button, not a text field: browsers return the focus to it when the editor closes. */}
      <PressableOpacity
        aria-label={[title ?? placeholder, value].filter(Boolean).join(', ')}
        aria-haspopup="dialog"
        onPress={() => toggle(true)}
        style={[styles.box, styles.preview, height !== null && { height }, isTooLong && styles.tooLong]}
      >
        <Text
          numberOfLines={height === null ? 1 : undefined}
          style={[styles.text, !value && styles.placeholder, inputStyles]}
        >
          {value || placeholder}
        </Text>
      </PressableOpacity>
      <PageModal
        visible={isOpen}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="fade"
        onRequestClose={() => toggle(false)}
        aria-label={title ?? placeholder}
      >
        <Editor
          {...textOptions}
          isOpen={isOpen}
          title={countedTitle}
          isTooLong={isTooLong}
          value={value}
          onChangeText={onChangeText}
          placeholder={placeholder}
          maxLength={maxLength}
          aria-label={title ?? placeholder}
          onClose={() => toggle(false)}
        />
      </PageModal>
    </View>
  );
}

/**
 * The title arrives with its count, and isTooLong is worked out by the field, so box and editor
 * can't disagree.
 */
interface EditorProps extends TextInputProps {
  isOpen: boolean;
  title: string;
  isTooLong: boolean;
  value: string;
  maxLength: number;
  onClose: () => void;
}

function Editor({ isOpen, title, isTooLong, maxLength, onClose, ...textProps }: EditorProps) {
  // Below the present length, iPhones refuse the delete key, and Android cuts the text. Read once: a word that is being
  // composed may pass the limit, and would raise it.
  const [longest] = useState(Math.max(maxLength, textProps.value.length));
  // For example, a stored text of 2600 characters with a limit of 2500 gives an input limit of
  // 2600: it can be shortened but not extended. A text of 100 gets the plain 2500.
  const [styles, accentColor] = useStyles(createStyles);
  const insets = useSafeAreaInsets();
  // While the keyboard is up, its height replaces the bottom inset in the padding rather than
  // adding to it; at zero the inset counts again.
  const keyboardHeight = useKeyboardHeight(onClose);
  const input = useRef<TextInputHandle>(null);

  // Focus waits for the time that the window needs to open. The cleanup drops the timer if the
  // editor goes away sooner, and the input may not be there yet, hence the optional call.
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), OPENING_TIME);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View
      // In browsers the field would keep the focus while the window fades out, and take what is typed meanwhile.
      inert={!isOpen}
      style={[
        styles.sheet,
        { paddingTop: insets.top + MARGIN, paddingBottom: (keyboardHeight || insets.bottom) + MARGIN },
      ]}
    >
      <Backdrop onPress={onClose} />
      <View style={styles.editor}>
        <Text style={[styles.title, isTooLong && { color: accentColor }]}>{title}</Text>
        <TextInput
          {...textProps}
          maxLength={longest}
          ref={input}
          multiline
          textAlignVertical="top"
          placeholderTextColor={styles.placeholder.color}
          selectionColor={accentColor}
          style={[styles.box, styles.text, styles.editorBox, isTooLong && styles.tooLong]}
        />
        <PressableOpacity onPress={onClose} hitSlop={10} style={styles.done}>
          <Text style={styles.doneText}>{translate('actionButtons').done}</Text>
        </PressableOpacity>
      </View>
    </View>
  );
}

/**
 * Shared by the field and its editor, so a change to title, box, text or tooLong shows in both.
 * The editor's width leaves out the margin on both sides, which keeps it in line with the page's
 * column on wide windows.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    title: {
      marginBottom: 10,
      fontFamily: FONTS.medium,
      fontSize: 13,
      lineHeight: 18,
      color: colors.subtitle,
    },
    box: {
      padding: 5,
      borderWidth: 0.5,
      borderRadius: 4,
      borderColor: colors.subtitle,
      backgroundColor: colors.extraBackground,
    },
    // Not of the editor: browsers would scroll its text no more.
    preview: { overflow: 'hidden' },
    tooLong: { borderColor: colors.accentColor },
    text: { fontFamily: FONTS.book, fontSize: 17, lineHeight: 23, color: colors.title },
    placeholder: { color: colors.dark },
    sheet: {
      flex: 1,
      alignItems: 'center',
      paddingHorizontal: MARGIN,
      backgroundColor: colors.background,
    },
    editor: { flex: 1, width: '100%', maxWidth: MAX_SCREEN_WIDTH - 2 * MARGIN },
    editorBox: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
    done: { alignSelf: 'flex-end', marginTop: 20 },
    doneText: { fontFamily: FONTS.bold, fontSize: 20, color: colors.accentColor },
  });
