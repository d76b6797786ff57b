import { Platform, StyleSheet } from 'react-native';
import { CastButton, CastContext } from 'react-native-google-cast';

/**
 * On Android the client opens its list by pressing a button of its own, so there must be one, if out of sight. One on a
 * screen that another covers doesn't count.
 */
export const CastAnchor = () =>
  Platform.OS === 'android' ? (
    <CastButton style={styles.button} importantForAccessibility="no-hide-descendants" />
  ) : null;

export async function openCastDialog(): Promise<boolean> {
  try {
    // Until the client's own button has been pressed, iOS looks for no TVs by itself.
    if (Platform.OS === 'ios') await CastContext.getDiscoveryManager().startDiscovery();
    return await CastContext.showCastDialog();
  } catch {
    return false;
  }
}

const styles = StyleSheet.create({ button: { position: 'absolute', left: -9999 } });
