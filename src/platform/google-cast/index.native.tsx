import { Platform, StyleSheet } from 'react-native';
import { CastButton } from 'react-native-google-cast';

/** On Android the client opens its list by pressing a button of its own, so there must be one, if out of sight. */
export const CastAnchor = () =>
  Platform.OS === 'android' ? (
    <CastButton style={styles.button} importantForAccessibility="no-hide-descendants" />
  ) : null;

const styles = StyleSheet.create({ button: { position: 'absolute', left: -9999 } });
