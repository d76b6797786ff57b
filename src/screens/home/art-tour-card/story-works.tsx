import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Artwork } from '@/models/artwork';

import { ArtworkCard } from './artwork-card';
import { CARD_ASPECT_RATIO } from './look';

interface StoryWorksProps {
  artworks: Artwork[];
  position: number;
  cardWidth: number;
  isViewable: boolean;
  isTimeRunning: boolean;
  startTime: () => void;
}

/** The works of a story in a row. Scrolled by `position` only: swipes move the carousel around the card. */
export function StoryWorks({ artworks, position, cardWidth, isViewable, ...time }: StoryWorksProps) {
  const row = useRef<ScrollView>(null);
  const shownWidth = useRef(cardWidth);
  // Works mount one ahead and stay mounted, for the scroll back to the first.
  const [furthest, setFurthest] = useState(position);
  if (position > furthest) setFurthest(position);

  useEffect(() => {
    // After a resize, jumps to the same work without an animation.
    const animated = shownWidth.current === cardWidth;
    shownWidth.current = cardWidth;
    row.current?.scrollTo({ x: position * cardWidth, animated });
  }, [position, cardWidth]);

  return (
    <View style={styles.frame}>
      <ScrollView ref={row} horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
        {artworks.map((artwork, index) => (
          <View key={`artwork-${artwork.id}`} style={[styles.work, { width: cardWidth }]}>
            {index <= furthest + 1 && (
              <ArtworkCard data={artwork} isViewable={isViewable && index === position} {...time} />
            )}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  work: { aspectRatio: CARD_ASPECT_RATIO, overflow: 'hidden' },
});
