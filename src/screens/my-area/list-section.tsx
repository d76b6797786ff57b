import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MyAreaLayoutItem } from '@/api/configuration-files';
import { CarouselHeader } from '@/components/carousel-header/carousel-header';
import { PressableOpacity } from '@/components/pressable-opacity/pressable-opacity';
import { Shimmer } from '@/components/shimmer/shimmer';
import { Text } from '@/components/text/text';
import { LANGUAGE, translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isIconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

import { CARD_SIZE, CardStrip, SectionBand } from './card-strip';
import { useSectionLoad } from './my-area-context';

const DEFAULT_LIMIT = 15;
const PLACEHOLDERS = 10;

interface ListSectionProps<Item> {
  section: MyAreaLayoutItem;
  /** The whole list as the store holds it; the section shows its beginning. */
  items: Item[];
  getKey: (item: Item) => string;
  /** Cards may differ with the number of those that are shown. */
  renderCard: (item: Item, shown: Item[]) => ReactElement;
  /** Ends a full strip. */
  more: ReactElement;
  onShowAll: () => void;
  /** How much there is in all, under the cards. */
  renderCounter: (shown: Item[]) => ReactNode;
  /** What stands in place of an empty list; nothing unless given. */
  empty?: ReactNode;
  /** The shape of the placeholders. */
  placeholder?: 'square' | 'round' | 'pill';
}

/** The first entries of one of the person's own lists, and each wait and failure on the way to them. */
export function ListSection<Item>({
  section,
  items,
  getKey,
  renderCard,
  more,
  onShowAll,
  renderCounter,
  empty = null,
  placeholder = 'square',
}: ListSectionProps<Item>) {
  const { isLoading, hasFailed, reload } = useSectionLoad(section);
  const shown = items.slice(0, section.limit ?? DEFAULT_LIMIT);
  const title = section.title?.[LANGUAGE];

  if (!shown.length && !hasFailed && !isLoading) return empty;
  if (!shown.length) {
    const icon = isIconName(section.icon) ? section.icon : undefined;
    return (
      <>
        <View style={styles.waiting}>
          <CarouselHeader title={title} icon={icon} onPress={onShowAll} disabledOnPress />
          {hasFailed ? <Failure onRetry={reload} /> : <Placeholders shape={placeholder} />}
        </View>
        {!hasFailed && renderCounter(shown)}
        <SectionBand />
      </>
    );
  }
  return (
    <>
      <CardStrip
        title={title}
        icon={section.icon}
        onShowAll={onShowAll}
        items={shown}
        getKey={getKey}
        renderCard={(item) => renderCard(item, shown)}
        end={shown.length === section.limit ? more : null}
      />
      {renderCounter(shown)}
      <SectionBand />
    </>
  );
}

function Placeholders({ shape }: { shape: NonNullable<ListSectionProps<never>['placeholder']> }) {
  return (
    <View style={styles.placeholders}>
      {Array.from({ length: PLACEHOLDERS }, (_, index) => (
        <Shimmer key={index} style={styles[shape]} />
      ))}
    </View>
  );
}

function Failure({ onRetry }: { onRetry: () => void }) {
  const [failureStyles] = useStyles(createFailureStyles);
  return (
    <View style={failureStyles.row}>
      <Text style={failureStyles.text}>{translate('alerts').oopsSomethingWrong}</Text>
      <PressableOpacity hitSlop={10} onPress={onRetry}>
        <Text style={failureStyles.retry}>{translate('buttons').tryAgain}</Text>
      </PressableOpacity>
    </View>
  );
}

const PILL_HEIGHT = vs(44);

const styles = StyleSheet.create({
  waiting: { paddingTop: vs(15) },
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
});

const createFailureStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: hs(16),
      minHeight: CARD_SIZE,
      paddingHorizontal: hs(20),
    },
    text: { flex: 1, fontFamily: 'CentraNo2-Book', fontSize: vs(16), color: colors.subtitle },
    retry: { fontFamily: 'CentraNo2-Bold', fontSize: vs(16), color: colors.accentColor },
  });
