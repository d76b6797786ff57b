/** The system's list of AirPlay receivers. */
import type { StyleProp, ViewStyle } from 'react-native';

export interface AirPlayButtonProps {
  /** The list has come up, or gone again. */
  onOpen?: () => void;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Only iOS has one. */
export const AirPlayButton = (_props: AirPlayButtonProps) => null;

/** Without a button: nobody stays on a TV because the app has closed what played there. */
export const openAirPlayList = () => {};
