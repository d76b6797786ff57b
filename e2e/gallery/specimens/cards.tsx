/*
 * Shows artwork, artcast, catalog and atmosphere cards, plus turned and sensitive pictures, filled
 * with records from the browsing API. Each specimen loads through `useRecords` when it mounts, so
 * its first render has an empty list. Those that need a particular record return null until it
 * arrives, while the carousel starts with its closing card alone. States that the API may not
 * happen to return are made by spreading a loaded record and overriding some of its fields.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getArtcasts, getArtworks, getFeaturedCatalogsByParams } from '@/api/browsing';
import { HorizontalSquareCard } from '@/components/cards/artwork-card/horizontal-square-card';
import { ShowMoreCard } from '@/components/cards/artwork-card/show-more-card';
import { SkeletonArworkCard } from '@/components/cards/artwork-card/skeleton-artwork-card';
import { ArtcastCard } from '@/components/cards/channel-card/artcast-card';
import { AtmosphereCard, SkeletonAtmosphereCard } from '@/components/cards/channel-card/atmosphere-card';
import { CatalogCard } from '@/components/cards/channel-card/catalog-card';
import { MoreCard } from '@/components/cards/channel-card/more-card';
import { SkeletonCard } from '@/components/cards/channel-card/skeleton-card';
import { RotatableImage } from '@/components/media/rotatable-image/rotatable-image';
import { SensitiveContent } from '@/components/media/sensitive-content/sensitive-content';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getArtworkImage } from '@/view-models/artwork-media';

const nothing = () => {};

/**
 * Runs `load` from an effect on mount and returns an empty array until the promise resolves. The
 * empty dependency list matters: callers such as `ArtcastCards` pass a new arrow function on each
 * render, so depending on `load` would start another request after every state update. The price
 * is that a different `load` passed later is ignored.
 */
function useRecords<Record>(load: () => Promise<Record[] | undefined>): Record[] {
  const [records, setRecords] = useState<Record[]>([]);
  useEffect(() => {
    // The default turns an undefined result into an empty array, so callers can map or destructure
    // the records without a check of their own.
    void load().then((loaded = []) => setRecords(loaded));
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return records;
}

const loadArtworks = () => getArtworks(12);

/**
 * The whole list also goes to each card as `artworks`, next to the card's own fields.
 */
export function ArtworkCards() {
  const artworks = useRecords<Artwork>(loadArtworks);
  return (
    <ScrollView horizontal style={styles.carousel} contentContainerStyle={styles.row}>
      {artworks.map((artwork) => (
        <HorizontalSquareCard key={artwork.id} {...artwork} artworks={artworks} />
      ))}
      <ShowMoreCard onPress={nothing} />
    </ScrollView>
  );
}

const NFT = { is_following: true, is_owner: true };

/**
 * Draws one artwork many times, so that the differences come from the overrides alone. The spread
 * has to stay first in each card: a later prop wins, and with the spread last the record's own
 * `status` or `restricted` could replace the value under test.
 */
export function ArtworkCardStates() {
  const [artwork] = useRecords<Artwork>(loadArtworks);
  if (!artwork) return null;
  return (
    <View style={styles.grid}>
      <HorizontalSquareCard {...artwork} showEditorsPickIcon />
      <HorizontalSquareCard {...artwork} selectedArtwork />
      <HorizontalSquareCard {...artwork} entity_type="nft" nft_data={NFT} />
      <HorizontalSquareCard {...artwork} display_guidelines={{ portrait_mode: true, portrait_submode: 2 }} />
      <HorizontalSquareCard {...artwork} restricted="A" />
      <HorizontalSquareCard {...artwork} thumbnail_path="//localhost:1/missing.jpg" />
      <HorizontalSquareCard {...artwork} status="PENDING" />
      <HorizontalSquareCard {...artwork} status="FAILED" />
      <SkeletonArworkCard />
    </View>
  );
}

export function ArtcastCards() {
  const artcasts = useRecords<Channel>(() => getArtcasts(6, 0, 1));
  const [first, second, third] = artcasts;
  if (!first) return null;
  // Returning an empty array for a missing cover makes `flatMap` drop it, so covers of [a, null,
  // b] become [a, b].
  const covers = artcasts.flatMap(({ cover }) => cover ?? []);
  // Gives a channel `count` pictures borrowed from all loaded artcasts, so it can show more than
  // it owns. A count of 3 yields covers[0] plus slice(1, 3), two extras; 1 yields no extras; 0
  // yields a null cover and an empty slice. When fewer covers were loaded, the result is simply
  // shorter. The channel is spread into a new object, so the loaded record stays unchanged.
  const withCovers = (channel: Channel, count: number): Channel => ({
    ...channel,
    cover: count ? covers[0] : null,
    cover_extra: covers.slice(1, count),
  });
  return (
    <View style={styles.grid}>
      <ArtcastCard data={first} />
      {second && <ArtcastCard data={withCovers(second, 3)} size="medium" />}
      {third && (
        <ArtcastCard data={{ ...withCovers(third, 2), visible: false }} size="medium" showHiddenLabel />
      )}
      <MoreCard onPress={nothing} />
      <SkeletonCard />
      {[0, 1, 2, 3, 4].map((count) => (
        <ArtcastCard key={count} data={withCovers(first, count)} size="small" />
      ))}
      <MoreCard onPress={nothing} size="small" textStyles={styles.smallText} />
    </View>
  );
}

/**
 * Repeats one catalog with no `size`, then medium and small, so any difference between the cards
 * comes from that prop.
 */
export function CatalogCards() {
  const [first] = useRecords<Channel>(() => getFeaturedCatalogsByParams(1));
  if (!first) return null;
  return (
    <View style={styles.grid}>
      <CatalogCard data={first} />
      <CatalogCard data={first} size="medium" />
      <CatalogCard data={first} size="small" />
    </View>
  );
}

export function AtmosphereCards() {
  const [first, second] = useRecords<Channel>(() => getArtcasts(2, 0, 1));
  // Records fill the array from the front, so a present `second` means that `first` is there as
  // well. With a single record nothing is drawn.
  if (!second) return null;
  return (
    <View style={styles.grid}>
      <AtmosphereCard data={first} cardWidth={170} />
      <AtmosphereCard data={second} cardWidth={170} isSelected hideDescription />
      <AtmosphereCard data={first} cardWidth={260} isLargeCard isSelected />
      <SkeletonAtmosphereCard cardWidth={80} />
    </View>
  );
}

/**
 * Puts the same picture through submodes 1 to 4. The frame has a fixed 150 by 200 size and a faint
 * background, so the space that `contain` leaves around the picture stays visible.
 */
export function TurnedPictures() {
  const [artwork] = useRecords<Artwork>(loadArtworks);
  if (!artwork) return null;
  return (
    <View style={styles.grid}>
      {[1, 2, 3, 4].map((submode) => (
        <View key={submode} style={styles.frame}>
          <RotatableImage
            source={getArtworkImage(artwork.thumbnail_path)}
            contentFit="contain"
            displayGuidelines={{ portrait_mode: true, portrait_submode: submode }}
            style={styles.picture}
          />
        </View>
      ))}
    </View>
  );
}

export function SensitivePictures() {
  const [artwork] = useRecords<Artwork>(loadArtworks);
  if (!artwork) return null;
  const source = getArtworkImage(artwork.thumbnail_path);
  return (
    <View style={styles.grid}>
      <View style={styles.cover}>
        <SensitiveContent source={source} contentRestricted="M" />
      </View>
      <View style={styles.frame}>
        <SensitiveContent source={source} contentRestricted="M" previewOnly />
      </View>
      <View style={styles.frame}>
        <SensitiveContent source={source} contentRestricted="M" blurOnly />
      </View>
    </View>
  );
}

/**
 * The negative margin of `carousel` and the padding of `row` cancel out: -20 + 20 puts the first
 * card back at the container's edge, while scrolled cards can run 20 past it. Change both
 * together.
 */
const styles = StyleSheet.create({
  carousel: { marginHorizontal: -20 },
  row: { gap: 20, paddingHorizontal: 20 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
  smallText: { fontSize: 12 },
  frame: { width: 150, height: 200, backgroundColor: '#80808030' },
  picture: { width: '100%', height: '100%' },
  cover: { width: 360, height: 240 },
});
