/*
 * Turns one of two lists in the store into a wrapping cloud of tag buttons. The layout item's
 * content type picks both the list to show and the action that loads it. Both lists are brought to
 * one shape of key and text, so the drawing code doesn't need to know the source. While the chosen
 * list is empty nothing is drawn, but the load is still requested.
 */
import { StyleSheet, View } from 'react-native';

import { loadSuggestions, loadSubscribedThemes } from '@/actions/load-tags';
import { openArtTourWithTag } from '@/actions/open-art-tour';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { ListHeader } from '@/components/lists/list-header/list-header';
import { useLoadMissing } from '@/hooks/use-read';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { useAppSelector } from '@/store/hooks';
import { LANGUAGE } from '@/strings/translate';
import { toHashtag } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

/**
 * The keys are the content types that the layout can name. A type that isn't here loads nothing,
 * because the call below is optional.
 */
const LOADS = { searchSuggestions: loadSuggestions, subscribedThemes: loadSubscribedThemes };

/** Tags that open an art tour: search suggestions, or the themes that the user follows. */
export function HashtagsCloud({ data }: { data: DiscoverLayoutItem }) {
  const { contentType, title, subtitle, boldTitle } = data;
  const [styles] = useStyles(createStyles);
  const suggestions = useAppSelector(({ search }) => search.searchSuggestions);
  const themes = useAppSelector(({ myArea }) => myArea.subscribedThemes);
  // Any content type other than searchSuggestions falls to the themes. A suggestion is its own
  // key, so the same text twice would give duplicate keys; themes are keyed by id and may share a
  // name.
  const tags =
    contentType === 'searchSuggestions'
      ? suggestions.map((text) => ({ key: text, text }))
      : themes.map(({ id, name }) => ({ key: `theme-${id}`, text: name }));
  const isEmpty = !tags.length;

  // Must stay above the early return: hooks have to run in the same order on every render, and an
  // empty list is the very case that needs the load.
  useLoadMissing(isEmpty, async () => contentType && LOADS[contentType]?.());

  if (isEmpty) return null;
  // The hashtag form is for display; the tour is opened with the text as it is in the store.
  return (
    <View>
      <ListHeader title={title?.[LANGUAGE]} subtitle={subtitle?.[LANGUAGE]} boldTitle={boldTitle} noMore />
      <View style={styles.tags}>
        {tags.map(({ key, text }) => (
          <PressableOpacity key={key} onPress={() => openArtTourWithTag(text)} style={styles.tag}>
            <Text style={styles.text}>{toHashtag(text)}</Text>
          </PressableOpacity>
        ))}
      </View>
    </View>
  );
}

/**
 * The container's negative top margin cancels the top margin of the first row of tags. Rows that
 * wrap below keep theirs, which makes the gap between rows.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    tags: { flexDirection: 'row', flexWrap: 'wrap', marginTop: vs(-8), paddingHorizontal: 16 },
    tag: {
      marginTop: vs(8),
      marginHorizontal: 4,
      paddingVertical: 10,
      paddingHorizontal: 16,
      borderWidth: 1,
      borderRadius: 20,
      borderColor: colors.easyGrey,
      backgroundColor: colors.componentBackground,
    },
    text: { fontFamily: FONTS.medium, fontSize: 14, color: colors.text },
  });
