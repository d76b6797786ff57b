/*
 * Renders a search icon, a text field and, on request, a button that empties the field, all in one
 * row. It holds no text itself: `value` comes from the parent, and typing as well as clearing go
 * through `setValue`, so the parent decides what a search does. The placeholder doubles as the
 * field's accessible name.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { SEARCH_SUBMIT, TextInput } from '@/components/basics/text/text-input';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface SearchInputProps {
  value: string;
  setValue: (text: string) => void;
  placeholder?: string;
  /** Adds a button to clear the field. */
  canClear?: boolean;
  /** Dark sheets have the colour of other search fields. */
  isOnSheet?: boolean;
}

/** A single-line search field. */
export function SearchInput({
  value,
  setValue,
  placeholder = translate('addToPlaylistModal').playlistSearchPlaceholder,
  canClear = false,
  isOnSheet = false,
}: SearchInputProps) {
  // The second item, the accent colour, is skipped. The graphite background needs both `isOnSheet`
  // and a dark theme; in a light theme the flag changes nothing.
  const [styles, , colors, isDarkTheme] = useStyles(createStyles);
  return (
    <View style={[styles.row, isOnSheet && isDarkTheme && { backgroundColor: colors.graphite }]}>
      <Icon name="search" size={20} color={colors.softGrey} />
      <TextInput
        role="searchbox"
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.inputPlaceholder}
        value={value}
        onChangeText={setValue}
        submitBehavior={SEARCH_SUBMIT}
        autoCorrect={false}
        numberOfLines={1}
        style={styles.input}
      />
      {canClear && value !== '' && (
        <PressableOpacity
          aria-label={translate('controls').clearText}
          hitSlop={10}
          onPress={() => setValue('')}
        >
          <Icon name="plus" size={24} color={colors.softGrey} style={styles.clear} />
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * Turning the plus by 45 degrees makes it a cross. `minWidth: 0` lets the field shrink below its
 * natural width on the web, where it could otherwise push the clear button out of the row.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      height: 38,
      paddingHorizontal: 10,
      borderRadius: 8,
      backgroundColor: colors.searchInputBackground,
    },
    input: {
      flex: 1,
      minWidth: 0,
      height: 38,
      outlineStyle: 'solid',
      outlineWidth: 0,
      paddingVertical: 0,
      fontFamily: FONTS.book,
      fontSize: 16,
      color: colors.inputText,
    },
    clear: { transform: 'rotate(45deg)' },
  });
