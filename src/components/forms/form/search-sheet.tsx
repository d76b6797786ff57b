/*
 * Shows choices in a modal sheet, narrowed down by a search field, and reports the id of the
 * pressed one. The query is the only state here; the selection and the open state belong to the
 * parent. Picking reports the id first and then closes, and each way of closing goes through
 * `close`, which also resets the search.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { easeLayout } from '@/platform/eased-layout';
import { translate } from '@/strings/translate';
import { containString } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { RegModal } from './reg-modal';
import { RegModalRadioButton } from './reg-modal-radio-button';
import { RegSearch } from './reg-search';

/**
 * `id` is the list key and must be unique among the choices; `text` is what is displayed and
 * searched.
 */
export interface Choice {
  id: string;
  text: string;
}

interface SearchSheetProps {
  isOpen: boolean;
  title: string;
  choices: Choice[];
  selectedId?: string;
  onPick: (id: string) => void;
  onClose: () => void;
}

/**
 * Height and gap together make up a row of 60, and the list relies on it: the row at index 3
 * starts at 180, and 50 choices ask for a height of 3000, which the list's `flexShrink` then fits
 * into the sheet.
 */
const ROW_HEIGHT = 32;
const ROW_GAP = 28;

/** A sheet with a long list of choices and a search field. */
export function SearchSheet({ isOpen, title, choices, selectedId, onPick, onClose }: SearchSheetProps) {
  const [styles] = useStyles(createStyles);
  const [query, setQuery] = useState('');
  // Worked out from the query on every render, so the list also follows a change of `choices`.
  const filter = (text: string) => choices.filter((choice) => containString(choice.text, text));
  const found = filter(query);

  const search = (text: string) => {
    // Compares the new number of matches with the one on screen: the layout is eased only if rows
    // are added or removed in number, not on each keystroke.
    if (filter(text).length !== found.length) easeLayout();
    setQuery(text);
  };
  // The parent may keep this component mounted while it is closed, as RegStateSelect does. Without
  // the reset, the next opening would still show the old search.
  const close = () => {
    setQuery('');
    onClose();
  };
  const pick = (id: string) => {
    onPick(id);
    close();
  };

  return (
    <RegModal isOpen={isOpen} onClose={close} title={title} applyText={translate('modal').cancelButton}>
      <RegSearch value={query} onChangeText={search} containerStyle={styles.search} />
      <FlatList
        data={found}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        role="radiogroup"
        aria-label={title}
        // As high as all choices, so that the search field stays where it is while they are filtered.
        style={[styles.list, { height: choices.length * (ROW_HEIGHT + ROW_GAP) }]}
        contentContainerStyle={styles.content}
        initialNumToRender={14}
        getItemLayout={(_data, index) => ({
          index,
          length: ROW_HEIGHT + ROW_GAP,
          offset: (ROW_HEIGHT + ROW_GAP) * index,
        })}
        ListEmptyComponent={<Text style={styles.empty}>{translate('screens').search.noResults}</Text>}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <RegModalRadioButton
              text={item.text}
              selected={item.id === selectedId}
              onPress={() => pick(item.id)}
            />
          </View>
        )}
      />
    </RegModal>
  );
}

/**
 * `content` has horizontal padding only: space above the rows would shift them from the offsets
 * that `getItemLayout` promises.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    search: { marginTop: 10, marginBottom: 20, marginHorizontal: 30 },
    list: { flexGrow: 0, flexShrink: 1 },
    content: { paddingHorizontal: 30 },
    row: { height: ROW_HEIGHT + ROW_GAP, justifyContent: 'center' },
    empty: {
      paddingVertical: 20,
      textAlign: 'center',
      fontFamily: FONTS.medium,
      fontSize: 16,
      lineHeight: 22,
      color: colors.title,
    },
  });
