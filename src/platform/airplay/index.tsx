/** The system's list of AirPlay receivers. */
import type { StyleProp, ViewStyle } from 'react-native';

export interface AirPlayButtonProps {
  /** The list of receivers has opened or closed. */
  onOpen?: () => void;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Renders on iOS only. */
export const AirPlayButton = (_props: AirPlayButtonProps) => null;

/** Opens the list without a button, so that people can disconnect from a TV after the app has closed its player. */
export const openAirPlayList = () => {};
