import { FlatList, StyleSheet } from 'react-native';

import { SubmitButton } from '@/components/controls/submit-button';
import { translate } from '@/strings/translate';
import { vs } from '@/theme/metrics';

import {
  AppleTvRemoteCard,
  type AppleTvRemoteCardProps,
  SkeletonAppleTvRemoteCard,
} from './apple-tv-remote-card';
import { PADDING_HORIZONTAL_WIDTH, SEPARATOR_WIDTH } from './card-layout';

export type SendCard = Omit<AppleTvRemoteCardProps, 'cardWidth'> & { key: string };

interface CardRowProps {
  /** Undefined while loading, null after a failure. */
  cards: SendCard[] | null | undefined;
  cardWidth: number;
  onRetry?: () => void;
}

const SKELETONS = Array.from({ length: 8 }, (_, index) => index);

export function AddArtCardRow({ cards, cardWidth, onRetry }: CardRowProps) {
  if (cards === null) {
    return <SubmitButton title={translate('buttons').tryAgain} onPress={onRetry} style={styles.retry} />;
  }
  const common = {
    horizontal: true,
    showsHorizontalScrollIndicator: false,
    contentContainerStyle: styles.row,
    getItemLayout: (_: unknown, index: number) => ({
      index,
      length: cardWidth + SEPARATOR_WIDTH,
      offset: PADDING_HORIZONTAL_WIDTH + index * (cardWidth + SEPARATOR_WIDTH),
    }),
    initialNumToRender: 4,
  };
  if (!cards?.length) {
    return (
      <FlatList
        {...common}
        data={SKELETONS}
        keyExtractor={String}
        renderItem={() => <SkeletonAppleTvRemoteCard width={cardWidth} separatorWidth={SEPARATOR_WIDTH} />}
      />
    );
  }
  return (
    <FlatList
      {...common}
      data={cards}
      keyExtractor={({ key }) => key}
      renderItem={({ item: { key, containerStyles, ...card } }) => (
        <AppleTvRemoteCard {...card} cardWidth={cardWidth} containerStyles={[styles.card, containerStyles]} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: PADDING_HORIZONTAL_WIDTH, paddingBottom: vs(20) },
  card: { marginRight: SEPARATOR_WIDTH },
  retry: { alignSelf: 'center', width: 200, marginBottom: vs(20) },
});
