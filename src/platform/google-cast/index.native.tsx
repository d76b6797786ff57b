import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { CastButton as NativeCastButton, CastContext } from 'react-native-google-cast';

/** On Android the client opens its list by pressing a button of its own, so there must be one, if out of sight. */
export const CastAnchor = () =>
  Platform.OS === 'android' ? (
    <NativeCastButton style={styles.button} importantForAccessibility="no-hide-descendants" />
  ) : null;

export const CastButton = ({ style }: { style?: ViewStyle }) => <NativeCastButton style={style} />;

export const openCastDialog = (): Promise<boolean> => CastContext.showCastDialog().catch(() => false);

const styles = StyleSheet.create({ button: { position: 'absolute', left: -9999 } });
