/*
 * Shows the loading indicators: spinners in several sizes, one in its pull-to-refresh form, and
 * shimmer blocks. It has no state, so everything keeps running for as long as it is mounted.
 */
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/basics/loader/loader';
import { Shimmer } from '@/components/basics/shimmer';

export function Loaders() {
  // `size` takes a number as well as a name, and `as const` keeps the names from widening to
  // string. Each size occurs once, so it also serves as the key.
  return (
    <View style={styles.row}>
      {([23, 'small', 'medium', 'large'] as const).map((size) => (
        <Loader key={size} size={size} containerStyle={styles.loader} />
      ))}
      <Loader size="small" loaderColor="#1A76F2" containerStyle={styles.loader} />
    </View>
  );
}

/**
 * Not the `PullToRefresh` component that the grid uses, but a loader of that type placed in a
 * list-sized box with a shimmer.
 */
export function PullToRefresh() {
  return (
    <View style={styles.list}>
      <Shimmer style={styles.card} />
      <Loader size="medium" type="pullToRefresh" />
    </View>
  );
}

export function Shimmers() {
  return (
    <View>
      <Shimmer style={styles.card} />
      <Shimmer style={styles.title} />
      <Shimmer style={styles.subtitle} />
    </View>
  );
}

/**
 * `loader` turns off growing and shrinking, so the spinners keep their own size in the wrapping
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  loader: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  list: { width: 300, height: 200 },
  card: { width: 300, height: 180, borderRadius: 10 },
  title: { width: 250, height: 16, borderRadius: 8, marginTop: 12 },
  subtitle: { width: 200, height: 16, borderRadius: 8, marginTop: 4 },
});
