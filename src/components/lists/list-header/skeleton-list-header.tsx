import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Shimmer } from '@/components/basics/shimmer';

interface SkeletonListHeaderProps {
  containerStyles?: StyleProp<ViewStyle>;
  label?: boolean;
  subtitleVisible?: boolean;
}

/** Placeholder for a section's heading while the section loads. */
export function SkeletonListHeader({
  containerStyles,
  label,
  subtitleVisible = true,
}: SkeletonListHeaderProps) {
  return (
    <View style={[styles.container, containerStyles]}>
      {label && <Shimmer style={styles.label} />}
      <Shimmer style={styles.title} />
      {subtitleVisible && (
        <View style={styles.row}>
          <Shimmer style={styles.subtitle} />
          <Shimmer style={styles.more} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { paddingLeft: 20, paddingRight: 14, paddingTop: 40, paddingBottom: 16 },
  label: { width: '20%', height: 20, borderRadius: 8, marginBottom: 10 },
  title: { width: '100%', height: 28, borderRadius: 14 },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 10 },
  subtitle: { width: '66%', height: 16, borderRadius: 8 },
  more: { width: '20%', height: 16, borderRadius: 8 },
});
