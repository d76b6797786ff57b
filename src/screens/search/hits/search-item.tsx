import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch } from '@/store/hooks';
import { addToRecentSearches, getRecentSearchKey, removeFromRecentSearches } from '@/store/search';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { describeHit, type Hit, HIT_PAGES } from './describe-hit';
import { containsWords, Highlighter } from './highlighter';

interface SearchItemProps {
  hit: Hit;
  /** Its words are highlighted in the title. */
  searchQuery?: string;
  /** An entry of the recent searches, with a button to remove it. */
  isRecent?: boolean;
  /** For lists of hits of several kinds. */
  withKind?: boolean;
  /** Before the page opens. */
  onOpen?: () => void;
}

/** A search result. Opens its page and is added to the recent searches. */
export function SearchItem({
  hit,
  searchQuery = '',
  isRecent = false,
  withKind = false,
  onOpen,
}: SearchItemProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const dispatch = useAppDispatch();
  const { image, title, subtitle } = describeHit(hit, withKind);
  const { type, data } = hit;
  const entry = { ...data, itemType: type };
  const searchWords = searchQuery.split(' ');
  const isTitleUnrelated = searchQuery !== '' && !containsWords(title, searchWords);

  const open = () => {
    onOpen?.();
    dispatch(addToRecentSearches(entry));
    const { route, origin } = HIT_PAGES[type];
    NavigationService.push(route, { data, origin, from: translate('from').search });
  };

  return (
    <View style={styles.row}>
      <PressableOpacity
        aria-label={subtitle ? `${title}, ${subtitle}` : title}
        onPress={open}
        style={styles.hit}
      >
        {image && (
          <View style={[styles.picture, type === 'member' && styles.portrait]}>
            <Picture source={image} contentFit="cover" style={StyleSheet.absoluteFill} />
            {type === 'artwork' && (
              <SensitiveContent source={image} contentRestricted={data.restricted} previewOnly />
            )}
          </View>
        )}
        <View style={styles.texts}>
          {isTitleUnrelated && (
            <Text style={styles.text} numberOfLines={1}>
              {translate('subtitles').basedOn}
              <Text style={styles.query}>{searchQuery.includes('#') ? searchQuery : `#${searchQuery}`}</Text>
            </Text>
          )}
          <Highlighter
            textToHighlight={title}
            searchWords={searchWords}
            highlightStyle={styles.marked}
            style={styles.title}
            numberOfLines={1}
          />
          <Text style={styles.text} numberOfLines={1}>
            {subtitle}
          </Text>
        </View>
        {!isRecent && <Icon name="chevron-right" size={30} color={accentColor} />}
      </PressableOpacity>
      {isRecent && (
        <PressableOpacity
          aria-label={`${translate('buttons').remove}: ${title}`}
          hitSlop={10}
          onPress={() => dispatch(removeFromRecentSearches(getRecentSearchKey(entry)))}
        >
          <Icon name="x" size={26} color={colors.grey} />
        </PressableOpacity>
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      marginHorizontal: 'auto',
      paddingHorizontal: 20,
      backgroundColor: isDarkTheme ? colors.componentBackground : undefined,
    },
    hit: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
    picture: {
      width: 40,
      height: 40,
      marginRight: 20,
      borderRadius: 4,
      overflow: 'hidden',
      backgroundColor: isDarkTheme ? colors.black : colors.imageBackground,
    },
    portrait: { borderRadius: 20 },
    texts: { flex: 1, marginRight: 10 },
    title: { fontFamily: FONTS.bold, fontSize: 16, color: colors.title },
    marked: { fontFamily: FONTS.bold, color: colors.accentColor },
    text: { fontFamily: FONTS.book, fontSize: 14, color: colors.text },
    query: { fontFamily: FONTS.bookItalic, color: colors.accentColor },
  });
