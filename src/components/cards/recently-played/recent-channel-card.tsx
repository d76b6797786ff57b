/*
 * Picks the card for a recently played channel by its type: "AC" gives a medium artcast card, and
 * any other type gives a catalogue card.
 */
import { StyleSheet } from 'react-native';

import { ArtcastCard } from '@/components/cards/channel-card/artcast-card';
import { CatalogCard } from '@/components/cards/channel-card/catalog-card';
import type { Channel } from '@/models/channel';
import { MEDIUM_CATALOG_CARD_WIDTH } from '@/theme/metrics';

/** An artcast or a catalogue, equally wide, since both share a row. */
export function RecentChannelCard({ data }: { data: Channel }) {
  return data.type === 'AC' ? (
    <ArtcastCard data={data} size="medium" />
  ) : (
    <CatalogCard data={data} containerStyles={styles.catalog} />
  );
}

/**
 * Sets the catalogue's width from outside, as its card is given no `size` here.
 */
const styles = StyleSheet.create({ catalog: { width: MEDIUM_CATALOG_CARD_WIDTH } });
