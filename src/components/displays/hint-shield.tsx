import { StyleSheet, View } from 'react-native';

interface HintShieldProps {
  /** The lower edge of what is in view, from the top of the list's content. */
  end: number;
  height: number;
}

/**
 * Lies in a list, below a hint over its end: people scroll on there, but press nothing that the hint hides. The hint
 * itself must let touches through.
 */
export function HintShield({ end, height }: HintShieldProps) {
  // Not collapsable: otherwise phones would have no view for it.
  return <View collapsable={false} style={[styles.shield, { top: end - height, height }]} />;
}

const styles = StyleSheet.create({ shield: { position: 'absolute', right: 0, left: 0 } });
