/*
 * Lists all the stories it is given in a sheet that slides up, each with a share button, and ends
 * with a button to the page of the whole file. Whether the sheet is open is the parent's state: it
 * arrives as `isOpened`, and `onClose` asks the parent to change it. Opening a story or the page
 * also closes the sheet, while sharing leaves it open.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';

import { shareEditorial } from '@/actions/share';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { AppleLikeModal } from '@/components/sheets/bottom-modals/apple-like-modal';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';

import { openStory, type Story } from './stories';

/**
 * The row knows nothing of the sheet; what a press does is up to the parent's `onPress`. Sharing
 * it handles by itself.
 */
interface StoryRowProps {
  data: Story;
  onPress: () => void;
}

/**
 * The share button is a sibling of the story's pressable, not a child, so pressing it doesn't open
 * the story, and screen readers find two separate controls. It sits in a layer laid over the
 * picture, whose `box-none` lets touches beside the button through to the story.
 */
function StoryRow({ data, onPress }: StoryRowProps) {
  const [styles] = useStyles(createStyles);
  const { blogTitle, artistName, blogURL, thumbnailURL } = data;
  // Without an artist this stays falsy, and `filter(Boolean)` leaves it out of the label and the
  // shared text: a story "Light" is then read as "Light", with no trailing comma.
  const credit = artistName && `${translate('homeSections').by} ${artistName}`;
  return (
    <View>
      <PressableOpacity
        aria-label={[blogTitle, credit].filter(Boolean).join(', ')}
        activeOpacity={0.8}
        onPress={onPress}
      >
        <View style={styles.picture}>
          <Picture source={thumbnailURL} contentFit="cover" style={StyleSheet.absoluteFill} />
          <LinearGradient
            colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.8)']}
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.foot}>
            <Icon name="Editorial" size={20} color={BASE_COLORS.whiteText} />
            {credit && (
              <Text numberOfLines={1} style={styles.credit}>
                • {credit}
              </Text>
            )}
          </View>
        </View>
        <Text style={styles.title}>{blogTitle}</Text>
      </PressableOpacity>
      <View style={styles.shareArea}>
        <PressableOpacity
          aria-label={`${translate('actionButtons').share}: ${blogTitle}`}
          hitSlop={10}
          onPress={() => void shareEditorial([blogTitle, credit].filter(Boolean).join(' '), blogURL)}
          style={styles.share}
        >
          <Icon name="share" size={22} color={BASE_COLORS.whiteText} />
        </PressableOpacity>
      </View>
    </View>
  );
}

interface EditorialModalProps {
  isOpened: boolean;
  onClose: () => void;
  title?: string;
  /**
   * The full list, not just the stories on the card. Rows are keyed by position, which suits a
   * list that is shown in the order of the file and isn't rearranged here.
   */
  data: Story[];
  /** The page behind "Show More". */
  editorialURL?: string;
}

/** All stories of the published file. */
export function EditorialModal({ isOpened, onClose, title, data, editorialURL }: EditorialModalProps) {
  const [styles] = useStyles(createStyles);
  // The parent doesn't learn of the choice in any other way, so without `onClose` the sheet would
  // still count as open after the story was opened.
  const choose = (story: Story) => {
    onClose();
    openStory(story);
  };
  // Leads to the page of the file as a whole, unlike `choose`, which opens a single story.
  const showMore = () => {
    NavigationService.navigate('EditorialWeb', { contentURL: editorialURL });
    onClose();
  };
  return (
    <AppleLikeModal
      isOpen={isOpened}
      onClose={onClose}
      titleText={title}
      closeText={translate('buttons').close}
      isCrossButtonShow
      animationType="slide"
    >
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        {data.map((story, index) => (
          <StoryRow key={index} data={story} onPress={() => choose(story)} />
        ))}
        <PressableOpacity onPress={showMore} style={styles.more}>
          <Text style={styles.moreText}>{translate('buttons').showMore}</Text>
        </PressableOpacity>
      </ScrollView>
    </AppleLikeModal>
  );
}

/**
 * Shared by the row and the sheet. `picture` and `shareArea` need the same `aspectRatio`, or the
 * button leaves its place: in a row 345 wide both are 150 high. The icon of 22 with 11 below it is
 * then centred in the `foot` of 44. It reaches 34 in from the right edge, so the padding of 50
 * keeps the credit 16 away from it.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    list: { flexShrink: 1 },
    content: { gap: 30, paddingHorizontal: 20, paddingVertical: 10 },
    picture: {
      aspectRatio: 2.3,
      justifyContent: 'flex-end',
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: colors.imageBackground,
    },
    foot: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      height: 44,
      paddingLeft: 12,
      // Clear of the share button.
      paddingRight: 50,
    },
    credit: { flex: 1, fontFamily: FONTS.medium, fontSize: 14, color: colors.whiteText },
    title: { marginTop: 10, fontFamily: FONTS.bold, fontSize: 18, color: colors.title },
    // As large as the picture, whose height follows the sheet's width.
    shareArea: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      aspectRatio: 2.3,
      pointerEvents: 'box-none',
    },
    share: { position: 'absolute', right: 12, bottom: 11 },
    more: { alignItems: 'center', padding: 10 },
    moreText: { fontFamily: FONTS.bold, fontSize: 16, color: colors.accentColor },
  });
