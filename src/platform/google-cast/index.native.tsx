import { Platform, StyleSheet } from 'react-native';
import { CastButton, CastContext } from 'react-native-google-cast';

/**
 * On Android the client opens its dialog by pressing its own button, so one must be mounted, here off screen. It must
 * be on the foremost screen.
 */
export const CastAnchor = () =>
  Platform.OS === 'android' ? (
    <CastButton style={styles.button} importantForAccessibility="no-hide-descendants" />
  ) : null;

export async function openCastDialog(): Promise<boolean> {
  try {
    // iOS doesn't search for receivers until the client's own button has been pressed.
    if (Platform.OS === 'ios') await CastContext.getDiscoveryManager().startDiscovery();
    return await CastContext.showCastDialog();
  } catch {
    return false;
  }
}

const styles = StyleSheet.create({ button: { position: 'absolute', left: -9999 } });
