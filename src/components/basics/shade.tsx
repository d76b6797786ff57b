import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

/** A gradient over things that can be pressed: Android lets touches through views only. */
export function Shade({ style, children, ...gradient }: LinearGradientProps) {
  return (
    <View style={[style, styles.untouched]}>
      <LinearGradient {...gradient} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ untouched: { pointerEvents: 'none' } });
