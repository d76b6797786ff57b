/*
 * Shows keywords as chips and hands a whole new list to `setTags` when one is added or deleted.
 * The owner keeps the list; only the open entry field and the marked chip are state here. The
 * first tap marks a chip, a second one deletes it, and a timer lifts the mark if no second tap
 * comes. `NewTag` checks a keyword before it calls `add`, which appends without a check of its
 * own.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { AddCloseButton } from '@/components/controls/add-close-button';
import { FormHeading } from '@/components/forms/form/form-heading';
import type { Tag } from '@/models/artwork';
import { easeLayout } from '@/platform/eased-layout';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { NewTag } from './new-tag';

interface EditTagsProps {
  title: string;
  tags?: Tag[];
  setTags: (tags: Tag[]) => void;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Time for the second tap, which deletes the keyword. */
const MARK_MS = 5000;
/**
 * One shared array, so a missing `tags` has the same identity in each render.
 */
const NO_TAGS: Tag[] = [];

/** Editor for the keywords of a work or a channel. Two taps delete one. */
export function EditTags({ title, tags = NO_TAGS, setTags, containerStyles }: EditTagsProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  /** The text of the keyword that the next tap deletes. */
  const [marked, setMarked] = useState<string>();

  // Marking another chip restarts the time: with one marked at 0 s and another at 3 s, the cleanup
  // drops the first timer and the second mark lasts until 8 s. The cleanup also runs after a
  // deletion and on unmount.
  useEffect(() => {
    if (marked === undefined) return;
    const timer = setTimeout(() => {
      easeLayout();
      setMarked(undefined);
    }, MARK_MS);
    return () => clearTimeout(timer);
  }, [marked]);

  // The easing is requested before the state changes, as it is meant for the layout that follows.
  // Marks and deletions go by text, so chips with equal texts are marked and deleted together.
  const tap = ({ text }: Tag) => {
    easeLayout();
    const isSecondTap = marked === text;
    setMarked(isSecondTap ? undefined : text);
    if (isSecondTap) setTags(tags.filter((tag) => tag.text !== text));
  };
  // Builds on the list of the current render. The owner has to render with the new list before the
  // next call, or the keyword added before is lost.
  const add = (tag: Tag) => {
    easeLayout();
    setTags([...tags, tag]);
  };

  return (
    <View style={containerStyles}>
      <FormHeading>{title}</FormHeading>
      <View style={styles.chips}>
        {tags.map((tag, index) => {
          const isMarked = tag.text === marked;
          // The index keeps the keys unique if two texts are equal.
          return (
            <PressableOpacity
              key={`${tag.text}-${index}`}
              aria-label={`${isMarked ? `${translate('buttons').delete} ` : ''}${tag.text}`}
              onPress={() => tap(tag)}
              style={[styles.chip, isMarked && { borderColor: accentColor }]}
            >
              <Text numberOfLines={1} style={styles.chipText}>
                {tag.text}
              </Text>
              {isMarked && <Icon name="minus" size={14} color={accentColor} />}
            </PressableOpacity>
          );
        })}
        {!tags.length && (
          <View style={[styles.chip, styles.example]}>
            <Text style={styles.chipText}>{translate('placeholders').keywordExample}</Text>
          </View>
        )}
        {!isOpen && (
          <AddCloseButton
            expand={false}
            setExpand={setIsOpen}
            label={translate('placeholders').enterKeywords}
          />
        )}
      </View>
      {isOpen && <NewTag tags={tags} onAdd={add} />}
    </View>
  );
}

/**
 * The border is there from the start in the background's colour, so marking a chip recolours it
 * without changing its size. `flexShrink` lets a long keyword be cut off and leaves room for the
 * minus icon.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
    chip: {
      maxWidth: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      height: 32,
      paddingHorizontal: 14,
      borderRadius: 16,
      borderWidth: 1,
      borderColor: colors.filterTabBackground,
      backgroundColor: colors.filterTabBackground,
    },
    chipText: { flexShrink: 1, fontFamily: FONTS.medium, fontSize: 14, color: colors.filterTabText },
    example: { opacity: 0.5 },
  });
