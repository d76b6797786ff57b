import { useEffect } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { loadSuggestions } from '@/actions/load-tags';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PageModal } from '@/components/basics/page-modal';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { useEasedLayout } from '@/hooks/use-eased-layout';
import { KEYBOARD_DISMISS_MODE, useKeyboardHeight } from '@/platform/keyboard';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_IPAD_WIDTH, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { SearchItem } from '../hits/search-item';
import { getCounters, hasNoAnswer, listHits } from './quick-results';
import { SearchField } from './search-field';
import { SearchSuggestions } from './search-suggestions';
import { isTooShort, useQuickSearch } from './use-quick-search';

interface SearchModalProps {
  isOpen: boolean;
  onClose: () => void;
  /** Closes it for a page from which the user may come back to it. */
  onLeave: () => void;
}

/** Searches while people type. Keeps the text and the results while closed. */
export function SearchModal({ isOpen, onClose, onLeave }: SearchModalProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const { top, bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const { searchQuery, isPending, results, changeQuery, clear } = useQuickSearch();
  useEasedLayout(results, isOpen);
  const texts = translate('screens').search;
  useEffect(() => {
    if (isOpen) void loadSuggestions();
  }, [isOpen]);

  const isBlank = searchQuery.trim() === '';
  const hits = results ? listHits(results) : [];
  const hasHits = !isBlank && hits.length > 0;
  const mayHaveHits = hasHits || (isPending && !isTooShort(searchQuery));

  const showAll = () => {
    onLeave();
    NavigationService.push('SearchResult', { searchQuery, ...getCounters(results, searchQuery) });
  };

  const renderContent = () => {
    if (isBlank) {
      return !results && !isPending && <SearchSuggestions onChoose={changeQuery} onOpen={onLeave} />;
    }
    if (results && hits.length) {
      return hits.map((hit) => (
        <SearchItem
          key={`${hit.type}-${hit.data.id}`}
          hit={hit}
          searchQuery={results.query}
          withKind
          onOpen={onLeave}
        />
      ));
    }
    if (isPending) return null;
    if (!results || !hasNoAnswer(results)) return <Text style={styles.note}>{texts.noResults}</Text>;
    return <ScreenLoadFailure isPartOfScreen onRetry={() => changeQuery(searchQuery)} />;
  };

  return (
    <PageModal
      visible={isOpen}
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
      aria-label={texts.searchTitle}
    >
      <View style={[styles.screen, { paddingTop: top || 10, paddingBottom: keyboardHeight }]}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            {texts.searchTitle}
          </Text>
          <PressableOpacity hitSlop={10} onPress={onClose} style={styles.back}>
            <Icon name="chevron-left" size={26} color={accentColor} />
            <Text style={styles.backText}>{translate('buttons').back}</Text>
          </PressableOpacity>
        </View>
        <View style={styles.column}>
          <SearchField
            value={searchQuery}
            isPending={isPending}
            onChangeText={changeQuery}
            onClear={clear}
            // On phones the key only closes the keyboard, which covers the hits.
            onSubmit={mayHaveHits && Platform.OS === 'web' ? showAll : undefined}
          />
          {hasHits && (
            <PressableOpacity onPress={showAll} style={styles.showAll}>
              <Text style={styles.showAllText}>{texts.showAllResults}</Text>
            </PressableOpacity>
          )}
          <ScrollView
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={KEYBOARD_DISMISS_MODE}
            contentContainerStyle={{ paddingBottom: bottom + 20 }}
          >
            {renderContent()}
          </ScrollView>
        </View>
      </View>
    </PageModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    // As wide as the app, which is narrower than a computer's window.
    header: {
      alignItems: 'center',
      alignSelf: 'center',
      justifyContent: 'center',
      width: '100%',
      maxWidth: MAX_IPAD_WIDTH,
      height: 50,
    },
    title: { fontFamily: FONTS.medium, fontSize: 18, color: colors.title },
    back: {
      position: 'absolute',
      left: 10,
      height: 50,
      flexDirection: 'row',
      alignItems: 'center',
    },
    backText: { fontFamily: FONTS.medium, fontSize: 16, color: colors.accentColor },
    column: { flex: 1, width: '100%', maxWidth: MAX_SCREEN_WIDTH, marginHorizontal: 'auto' },
    showAll: { alignItems: 'center', paddingVertical: 12 },
    showAllText: {
      fontFamily: FONTS.bold,
      fontSize: 16,
      textTransform: 'uppercase',
      color: colors.accentColor,
    },
    note: {
      marginTop: 40,
      paddingHorizontal: 28,
      fontFamily: FONTS.medium,
      fontSize: vs(18),
      textAlign: 'center',
      color: colors.text,
    },
  });
