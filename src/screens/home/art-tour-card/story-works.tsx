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

/** The works of a story beside each other. Only the story moves them: a finger moves what is around the card. */
export function StoryWorks({ artworks, position, cardWidth, isViewable, ...time }: StoryWorksProps) {
  const row = useRef<ScrollView>(null);
  const shownWidth = useRef(cardWidth);
  // Works load one ahead, and those that were reached stay, for the way back to the first.
  const [furthest, setFurthest] = useState(position);
  if (position > furthest) setFurthest(position);

  useEffect(() => {
    // A card that changes its size keeps its work.
    const animated = shownWidth.current === cardWidth;
    shownWidth.current = cardWidth;
    row.current?.scrollTo({ x: position * cardWidth, animated });
  }, [position, cardWidth]);

  return (
    <View style={styles.frame}>
      <ScrollView ref={row} horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
        {artworks.map((artwork, index) => (
          <View key={`artwork-${artwork.id}`} style={{ width: cardWidth, aspectRatio: CARD_ASPECT_RATIO }}>
            {index <= furthest + 1 && (
              <ArtworkCard data={artwork} isViewable={isViewable && index === position} {...time} />
            )}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
