/*
 * Lays out a sheet with a search field, a paged list below it and a button at the bottom. It keeps
 * no choice or query of its own: the caller holds the query, supplies the matching items and draws
 * the rows, whose presses do the choosing. The button therefore has nothing to submit and just
 * closes the sheet.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PagedList } from '@/components/lists/paged-list/paged-list';
import type { PagedItems } from '@/components/lists/paged-list/use-paged-items';
import { SearchInput } from '@/components/menus/add-to-playlist/search-input';
import { AppleLikeModal } from '@/components/sheets/bottom-modals/apple-like-modal';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

export interface SheetProps {
  isOpen: boolean;
  onClose: () => void;
}

interface ChoiceSheetProps<Item> extends SheetProps {
  title: string;
  query: string;
  setQuery: (query: string) => void;
  placeholder: string;
  /**
   * Has to be narrowed to the query already, as the sheet doesn't filter.
   */
  paging: PagedItems<Item>;
  renderRow: (item: Item) => ReactElement;
  getKey: (item: Item) => string;
  /** Text of the button below until enough is chosen. */
  demand?: string;
  children?: ReactNode;
}

/** A searchable sheet of everything of one kind that can be followed. */
export function ChoiceSheet<Item>({
  isOpen,
  onClose,
  title,
  query,
  setQuery,
  placeholder,
  paging,
  renderRow,
  getKey,
  demand,
  children,
}: ChoiceSheetProps<Item>) {
  const [styles] = useStyles(createStyles);
  // While there is a demand, it replaces the text of the button, turns it grey and makes the
  // button inactive. Pass undefined once enough is chosen, not an empty string: that would make
  // the button active but leave it without text.
  return (
    <AppleLikeModal
      isOpen={isOpen}
      onClose={onClose}
      titleText={title}
      isCrossButtonShow
      onSubmit={onClose}
      submitText={demand ?? translate('buttons').done}
      isSubmitButtonActive={!demand}
      submitButtonStyles={styles.done}
      submitButtonTextStyles={demand ? styles.demand : undefined}
      contentContainerStyle={styles.sheet}
    >
      <View style={styles.search}>
        <SearchInput isOnSheet value={query} setValue={setQuery} placeholder={placeholder} />
      </View>
      <View style={styles.list}>
        <PagedList paging={paging} renderItem={renderRow} getKey={getKey} rowGap={5} />
      </View>
      {children}
    </AppleLikeModal>
  );
}

/**
 * The list takes the height that the search field and the children leave free.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    sheet: { flexGrow: 1 },
    search: { marginHorizontal: 20, marginBottom: 10 },
    list: { flex: 1 },
    done: { marginVertical: vs(10), borderWidth: 0, backgroundColor: colors.extraBackground },
    demand: { color: colors.grey },
  });
