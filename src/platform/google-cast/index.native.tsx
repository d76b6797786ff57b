import { Platform, StyleSheet } from 'react-native';
import { CastButton, CastContext } from 'react-native-google-cast';

export { CastButton };

/**
 * On Android the client opens its dialog by pressing its own button, so one must be mounted, here off screen. It must
 * be on the foremost screen.
 */
export const CastAnchor = () =>
  Platform.OS === 'android' ? (
    <CastButton style={styles.button} importantForAccessibility="no-hide-descendants" />
  ) : null;

export const openCastDialog = (): Promise<boolean> => CastContext.showCastDialog().catch(() => false);

const styles = StyleSheet.create({ button: { position: 'absolute', left: -9999 } });
