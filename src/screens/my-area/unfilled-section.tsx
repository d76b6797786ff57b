/*
 * Stands in for a section of My area that can't show its content: a header, then either a row of
 * shimmering shapes or a message with a button to try again. useSectionLoad tells which of the two
 * applies and supplies the reload. The header and the closing band are drawn in both cases, so the
 * section keeps its place on the screen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MyAreaLayoutItem } from '@/api/configuration-files';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Shimmer } from '@/components/basics/shimmer';
import { Text } from '@/components/basics/text/text';
import { CarouselHeader } from '@/components/lists/carousel-header';
import { LANGUAGE, translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isIconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

import { CARD_SIZE, SectionBand } from './card-strip';
import { useSectionLoad } from './my-area-context';

/**
 * Also the height of the real pills in the themes section, which must match their placeholders.
 */
export const PILL_HEIGHT = vs(44);
/**
 * The row doesn't scroll: shapes beyond the width of the screen are clipped by its hidden
 * overflow.
 */
const PLACEHOLDERS = 10;

/**
 * Each value is also the name of a style below, looked up as styles[placeholder], so a new shape
 * needs a style of the same name.
 */
export type PlaceholderShape = 'square' | 'round' | 'pill';

interface UnfilledSectionProps {
  section: MyAreaLayoutItem;
  placeholder?: PlaceholderShape;
  onShowAll?: () => void;
  /** Under the placeholders. */
  children?: ReactNode;
}

/** A section whose content is loading or failed to load. */
export function UnfilledSection({
  section,
  placeholder = 'square',
  onShowAll,
  children,
}: UnfilledSectionProps) {
  const [styles] = useStyles(createStyles);
  // A failure replaces the placeholders and hides the children too, since those belong under the
  // placeholders.
  const { hasFailed, reload } = useSectionLoad(section);
  return (
    <>
      <View style={styles.section}>
        <CarouselHeader
          title={section.title?.[LANGUAGE]}
          icon={isIconName(section.icon) ? section.icon : undefined}
          onPress={onShowAll}
          disabledOnPress
        />
        {hasFailed ? (
          <View style={styles.failure}>
            <Text style={styles.text}>{translate('alerts').oopsSomethingWrong}</Text>
            <PressableOpacity hitSlop={10} onPress={reload}>
              <Text style={styles.retry}>{translate('buttons').tryAgain}</Text>
            </PressableOpacity>
          </View>
        ) : (
          <View style={styles.placeholders}>
            {Array.from({ length: PLACEHOLDERS }, (_, index) => (
              <Shimmer key={index} style={styles[placeholder]} />
            ))}
          </View>
        )}
      </View>
      {!hasFailed && children}
      <SectionBand />
    </>
  );
}

/**
 * The failure row is at least as high as a card, so that swapping it with square or round
 * placeholders moves the sections below by little more than the vertical padding. The message
 * takes the width that the retry button leaves and wraps within it.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    section: { paddingTop: vs(15) },
    placeholders: {
      flexDirection: 'row',
      gap: hs(16),
      overflow: 'hidden',
      paddingHorizontal: hs(20),
      paddingVertical: vs(15),
    },
    square: { width: CARD_SIZE, height: CARD_SIZE, borderRadius: 5 },
    round: { width: CARD_SIZE, height: CARD_SIZE, borderRadius: CARD_SIZE / 2 },
    pill: { width: 3 * PILL_HEIGHT, height: PILL_HEIGHT, borderRadius: PILL_HEIGHT / 2 },
    failure: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: hs(16),
      minHeight: CARD_SIZE,
      paddingHorizontal: hs(20),
    },
    text: { flex: 1, fontFamily: FONTS.book, fontSize: vs(16), color: colors.subtitle },
    retry: { fontFamily: FONTS.bold, fontSize: vs(16), color: colors.accentColor },
  });
