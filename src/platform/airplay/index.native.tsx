import { requireOptionalNativeModule } from 'expo';
import { VideoAirPlayButton } from 'expo-video';
import { Platform } from 'react-native';

import type { AirPlayButtonProps } from './index';

export const AirPlayButton = ({ onOpen, onClose, style }: AirPlayButtonProps) =>
  Platform.OS === 'ios' ? (
    <VideoAirPlayButton onBeginPresentingRoutes={onOpen} onEndPresentingRoutes={onClose} style={style} />
  ) : null;

const list = requireOptionalNativeModule<{ open: () => Promise<void> }>('AirPlayList');

// If this fails, people can still open the list from the control centre.
export const openAirPlayList = () => void list?.open().catch(() => undefined);
