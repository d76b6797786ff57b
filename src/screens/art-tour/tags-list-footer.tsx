import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { loadSubscribedThemes, loadSuggestions } from '@/actions/load-tags';
import { openArtTourWithTag } from '@/actions/open-art-tour';
import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { toHashtag } from '@/strings/words';
import { BASE_COLORS } from '@/theme/colors';
import { vs } from '@/theme/metrics';

import { BackButton } from './back-button';
import { SIDE } from './layout';

/** Loads both lists whenever the page becomes active. */
function useTags(isActive: boolean) {
  const suggestions = useAppSelector(({ search }) => search.searchSuggestions);
  const themes = useAppSelector(({ myArea }) => myArea.subscribedThemes);
  const [isLoading, setIsLoading] = useState(true);

  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!isActive) return;
    void Promise.allSettled([loadSuggestions(), loadSubscribedThemes()]).then(() => setIsLoading(false));
  }, [isActive, attempt]);

  const retry = () => {
    setIsLoading(true);
    setAttempt(attempt + 1);
  };
  return { suggestions: suggestions ?? [], genres: themes.map(({ name }) => name), isLoading, retry };
}

/** The last page of a tour, with tags that open another one. */
export function TagsListFooter({ isActive }: { isActive: boolean }) {
  const { top, bottom } = useSafeAreaInsets();
  const { suggestions, genres, isLoading, retry } = useTags(isActive);
  const { hashtagsScreenTitle, genresTitle, suggestionsTitle } = translate('artTour');
  const isEmpty = !suggestions.length && !genres.length;
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <BackButton style={styles.back} />
      <ScrollView
        {...{ dataSet: { scrolls: '' } }}
        // On Android, the tour would take every swipe otherwise. At the end of the tags it still does.
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={styles.content}
      >
        <ScreenTitle style={styles.title}>{hashtagsScreenTitle}</ScreenTitle>
        {isEmpty && isLoading && <Loader loaderColor={BASE_COLORS.whiteText} />}
        {isEmpty && !isLoading && <SubmitButton title={translate('buttons').tryAgain} onPress={retry} />}
        <Chips title={genresTitle} tags={genres} />
        <Chips title={suggestionsTitle} tags={suggestions} />
      </ScrollView>
    </View>
  );
}

function Chips({ title, tags }: { title: string; tags: string[] }) {
  if (!tags.length) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.heading}>
        {title}
      </Text>
      <View style={styles.chips}>
        {tags.map((tag) => (
          <PressableOpacity key={tag} onPress={() => openArtTourWithTag(tag)} style={styles.chip}>
            <Text style={styles.chipText}>{toHashtag(tag)}</Text>
          </PressableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  back: { alignSelf: 'flex-start', padding: SIDE / 2 },
  content: { width: '100%', maxWidth: vs(600), alignSelf: 'center', gap: vs(28), padding: SIDE },
  title: {
    fontFamily: FONTS.bold,
    fontSize: vs(32),
    textAlign: 'center',
    color: BASE_COLORS.whiteText,
  },
  section: { gap: vs(14) },
  heading: { fontFamily: FONTS.medium, fontSize: vs(18), color: BASE_COLORS.whiteText },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    height: vs(36),
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: vs(18),
    backgroundColor: 'rgba(255, 255, 255, 0.18)',
  },
  chipText: { fontFamily: FONTS.medium, fontSize: 15, color: BASE_COLORS.whiteText },
});
