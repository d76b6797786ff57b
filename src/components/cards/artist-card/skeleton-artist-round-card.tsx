import { StyleSheet, View } from 'react-native';

import { Shimmer } from '@/components/basics/shimmer';

import { ARTIST_CARD_WIDTH } from './artist-round-card';

/** Placeholder for a member's card. */
export function SkeletonArtistRoundCard() {
  return (
    <View style={styles.card}>
      <Shimmer style={styles.photo} />
      <Shimmer style={styles.name} />
      <Shimmer style={styles.role} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', marginHorizontal: 10 },
  photo: { width: ARTIST_CARD_WIDTH, height: ARTIST_CARD_WIDTH, borderRadius: ARTIST_CARD_WIDTH / 2 },
  name: { width: (ARTIST_CARD_WIDTH * 2) / 3, height: 14, marginTop: 12, borderRadius: 6 },
  role: { width: ARTIST_CARD_WIDTH / 2, height: 12, marginTop: 6, borderRadius: 6 },
});
