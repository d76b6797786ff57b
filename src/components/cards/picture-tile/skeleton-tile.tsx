/*
 * Draws a shimmering square whose height follows from its width, with a left margin of 20 outside
 * that width.
 */
import { StyleSheet } from 'react-native';

import { Shimmer } from '@/components/basics/shimmer';

/** Placeholder for a square tile. */
export function SkeletonTile({ width }: { width: number }) {
  return <Shimmer style={[styles.tile, { width }]} />;
}

const styles = StyleSheet.create({ tile: { aspectRatio: 1, marginLeft: 20, borderRadius: 10 } });
