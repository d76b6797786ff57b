/** Stands in for sheets that are dragged up and down: they stand where they open. */
import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import type { ComponentType, ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';

export function PlainSheet({
  index = 0,
  snapPoints = [],
  handleComponent,
  containerStyle,
  backgroundStyle,
  children,
}: BottomSheetProps) {
  const Handle = handleComponent as ComponentType;
  const height = (snapPoints as DimensionValue[])[index];
  return (
    <View style={[StyleSheet.absoluteFill, containerStyle]}>
      <View style={[styles.sheet, { height }]}>
        <View style={[StyleSheet.absoluteFill, backgroundStyle]} />
        <Handle />
        {children as ReactNode}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { position: 'absolute', bottom: 0, width: '100%' } });
