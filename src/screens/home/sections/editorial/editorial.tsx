/*
 * Shows a square card that pages through the first stories of a loaded file, and a sheet with all
 * of them. The `page` state ties the card together: both the timer and the pager set it, and the
 * words, the label and the dots are drawn from it. The pager holds only the pictures; the rest is
 * a single layer above them that changes with the page instead of sliding along.
 */
import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { ListHeader } from '@/components/lists/list-header/list-header';
import { Pager } from '@/components/lists/pager/pager';
import { PagerDots } from '@/components/lists/pager/pager-dots';
import { useAutoAdvance } from '@/hooks/use-auto-advance';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import {
  FOR_YOU_PADDING_WIDTH,
  isIOS,
  MAX_EDITORIAL_CARD_WIDTH,
  MAX_SCREEN_WIDTH,
  vs,
} from '@/theme/metrics';

import { useIsSectionInView } from '../../section-in-view';
import { useContent } from '../use-content';
import { EditorialModal } from './editorial-modal';
import { loadStories, openStory } from './stories';

/** On the card; the list shows all. */
const MOST_STORIES = 5;
/**
 * How many pages carry the "New article" label. It goes by position alone, so pages 0 and 1 have
 * it whatever the age of their stories.
 */
const NEW_STORIES = 2;

/** A card that pages through the latest stories, and the list of all. */
export function Editorial({ autoScrollInterval = 5000 }: { autoScrollInterval?: number }) {
  const [styles] = useStyles(createStyles);
  const { width } = useDebouncedWindowDimensions();
  const isInView = useIsSectionInView();
  const { content: file, isLoading } = useContent(loadStories);
  // Indexes `stories`, not the whole file, so it stays between 0 and 4 at most.
  const [page, setPage] = useState(0);
  const [isListOpen, setIsListOpen] = useState(false);

  const all = file?.blogsData ?? [];
  const stories = all.slice(0, MOST_STORIES);
  // Wraps around at the end: with five stories, page 4 is followed by (4 + 1) % 5 = 0. The last
  // argument stops the timer while the section is off screen, while the list is open, and when
  // there are fewer than two stories, which also keeps the remainder from being taken with a
  // length of 0. The result is spread onto the view around the pager.
  const fingers = useAutoAdvance(
    () => setPage((page + 1) % stories.length),
    autoScrollInterval,
    isInView && !isListOpen && stories.length > 1,
  );

  // Every hook of the component is called above this line and has to stay there, as the returns
  // that follow would otherwise change the number of hooks between renders.
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <Loader />
      </View>
    );
  }
  // Covers both a file that failed to load and one without stories. Past this point there is at
  // least one, so `stories[page]` finds a story on the first page.
  if (!file || !stories.length) return null;

  // The side of the square. Card and pages get the same number, so that one picture fills exactly
  // one page.
  const size = width > MAX_SCREEN_WIDTH ? MAX_EDITORIAL_CARD_WIDTH : width - 2 * FOR_YOU_PADDING_WIDTH;
  const { blogTitle, artistName } = stories[page];
  // The header's button is the only way to the list, and it appears only if the file supplies a
  // text for it. The sheet stays mounted next to the card and gets `all`, so stories beyond the
  // fifth can be reached there.
  return (
    <View>
      <ListHeader
        title={file.title}
        subtitle={file.subTitle}
        boldTitle={file.boldTitle}
        buttonText={file.buttonText}
        noMore={!file.buttonText}
        onPress={() => setIsListOpen(true)}
      />
      <View {...fingers} style={[styles.card, { width: size, height: size }]}>
        <Pager
          page={page}
          onPageChange={setPage}
          renderPages={() =>
            stories.map((story, index) => (
              <PressableOpacity
                key={index}
                aria-label={`${translate('buttons').readArticle}: ${story.blogTitle}`}
                activeOpacity={0.8}
                onPress={() => openStory(story)}
                style={{ width: size, height: size }}
              >
                <Picture source={story.thumbnailURL} contentFit="cover" style={styles.picture} />
              </PressableOpacity>
            ))
          }
        />
        {/* The pages below take the touches, and have the same text for screen readers. */}
        <View aria-hidden style={styles.overlay}>
          <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
          <View style={[styles.label, page >= NEW_STORIES && styles.hidden]}>
            {isIOS && <BlurView tint="dark" intensity={60} style={StyleSheet.absoluteFill} />}
            <Text style={styles.labelText}>New article</Text>
          </View>
          <View style={styles.words}>
            <Text numberOfLines={3} style={styles.title}>
              {blogTitle}
            </Text>
            {artistName && (
              <Text numberOfLines={2} style={styles.author}>
                {translate('homeSections').articleBy} {artistName}
              </Text>
            )}
          </View>
          <PagerDots count={stories.length} page={page} />
          <View style={styles.button}>
            <Icon name="Editorial" size={24} color={styles.buttonText.color} />
            <Text style={styles.buttonText}>{translate('buttons').readArticle}</Text>
          </View>
        </View>
      </View>
      <EditorialModal
        isOpened={isListOpen}
        onClose={() => setIsListOpen(false)}
        title={file.title}
        data={all}
        editorialURL={file.buttonURL}
      />
    </View>
  );
}

/**
 * Darkens towards the bottom, where the button and the dots are, so that white text stays legible
 * on a bright picture. Kept outside the component, the array is the same one in every render.
 */
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.9)'] as const;

/**
 * The `overlay` lets all touches through, so `button` is only drawn: a press on it lands on the
 * page below, which opens the story. `hidden` makes the label transparent instead of removing it,
 * so the words don't move when page 2 comes up. The label has a background colour only off iOS,
 * where no blur is drawn behind it.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    loading: { height: 300 },
    card: {
      alignSelf: 'center',
      borderRadius: 20,
      overflow: 'hidden',
      backgroundColor: colors.imageBackground,
    },
    picture: { flex: 1 },
    overlay: { ...StyleSheet.absoluteFill, padding: 20, pointerEvents: 'none' },
    label: {
      alignSelf: 'flex-start',
      paddingVertical: 6,
      paddingHorizontal: 12,
      borderRadius: 14,
      overflow: 'hidden',
      backgroundColor: isIOS ? undefined : colors.semiTransparent,
    },
    hidden: { opacity: 0 },
    labelText: { fontFamily: FONTS.medium, fontSize: 12, color: colors.whiteText },
    words: { flex: 1, justifyContent: 'center' },
    title: {
      fontFamily: FONTS.bold,
      fontSize: vs(32),
      lineHeight: vs(36),
      textAlign: 'center',
      color: colors.whiteText,
    },
    author: {
      marginTop: 8,
      fontFamily: FONTS.book,
      fontSize: vs(16),
      textAlign: 'center',
      color: colors.whiteText,
    },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 10,
      height: vs(52),
      marginTop: 16,
      backgroundColor: colors.accentColor,
    },
    buttonText: { fontFamily: FONTS.bold, fontSize: vs(18), color: colors.whiteText },
  });
