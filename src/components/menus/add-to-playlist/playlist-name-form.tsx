/*
 * Asks for a playlist's name and hands it, trimmed, to the parent; it creates nothing itself. Each
 * change of the text is cleaned before it reaches the state, so the field shows the cleaned text
 * at once. The submit button and the keyboard's return key share one function. Opening and closing
 * both empty the field.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { TextInput } from '@/components/basics/text/text-input';
import { AppleLikeModal } from '@/components/sheets/bottom-modals/apple-like-modal';
import { translate } from '@/strings/translate';
import { cutTo } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

const MAX_LENGTH = 45;

interface PlaylistNameFormProps {
  isOpen: boolean;
  onClose: () => void;
  onCreate: (name: string) => void;
}

/** Form for the name of a new playlist, on top of the list of playlists. */
export function PlaylistNameForm({ isOpen, onClose, onCreate }: PlaylistNameFormProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const [name, setName] = useState('');
  const [wasOpen, setWasOpen] = useState(isOpen);
  // Resets during render rather than in an effect, so React renders again before painting and the
  // old name never flashes up. Storing the new `isOpen` ends the loop: on the next pass both are
  // equal.
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    setName('');
  }

  const { giveYourPlaylistAName, newPlaylistNamePlaceholder, create } = translate('addToPlaylistModal');
  // The return key gets here even while the button is inactive, hence the check for an empty name.
  // Typing "  Sea " leaves "Sea " in the state, and "Sea" is handed on.
  const submit = () => {
    if (name.trim()) onCreate(name.trim());
  };
  // Leading spaces never reach the state, so `name !== ''` is enough to tell that the name isn't
  // blank.
  return (
    <AppleLikeModal
      isOpen={isOpen}
      onClose={onClose}
      onSubmit={submit}
      titleText={giveYourPlaylistAName}
      submitText={create}
      isSubmitButtonActive={name !== ''}
      submitButtonStyles={name !== '' && styles.submit}
      submitButtonTextStyles={styles.submitText}
      closeText={translate('buttons').close}
      animationType="slide"
      withoutBackground
      contentContainerStyle={styles.sheet}
    >
      <TextInput
        aria-label={newPlaylistNamePlaceholder}
        placeholder={newPlaylistNamePlaceholder}
        placeholderTextColor={colors.inputPlaceholder}
        selectionColor={accentColor}
        value={name}
        // Trims leading spaces before cutting: they would count towards the limit.
        onChangeText={(text) => setName(cutTo(text.trimStart(), MAX_LENGTH))}
        onSubmitEditing={submit}
        selectTextOnFocus
        autoFocus
        returnKeyType="done"
        style={styles.input}
      />
    </AppleLikeModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    // Separates it from the sheet below, which has the same colour.
    sheet: { boxShadow: '0px -6px 30px rgba(0, 0, 0, 0.6)' },
    input: {
      outlineStyle: 'solid',
      outlineWidth: 0,
      marginHorizontal: 40,
      marginBottom: 16,
      paddingVertical: 10,
      borderBottomWidth: 1,
      borderBottomColor: colors.inputBorder,
      fontFamily: FONTS.medium,
      fontSize: 18,
      textAlign: 'center',
      color: colors.inputText,
    },
    submit: { backgroundColor: colors.accentColor },
    submitText: { color: colors.whiteText },
  });
