import { VideoAirPlayButton } from 'expo-video';
import { Platform } from 'react-native';

import type { AirPlayButtonProps } from './index';

export const AirPlayButton = ({ onOpen, onClose, style }: AirPlayButtonProps) =>
  Platform.OS === 'ios' ? (
    <VideoAirPlayButton onBeginPresentingRoutes={onOpen} onEndPresentingRoutes={onClose} style={style} />
  ) : null;
