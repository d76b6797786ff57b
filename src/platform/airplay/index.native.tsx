import { requireOptionalNativeModule } from 'expo';
import { VideoAirPlayButton } from 'expo-video';
import { Platform } from 'react-native';

import type { AirPlayButtonProps } from './index';

export const AirPlayButton = ({ onOpen, onClose, style }: AirPlayButtonProps) =>
  Platform.OS === 'ios' ? (
    <VideoAirPlayButton onBeginPresentingRoutes={onOpen} onEndPresentingRoutes={onClose} style={style} />
  ) : null;

const list = requireOptionalNativeModule<{ open: () => Promise<void> }>('AirPlayList');

// Where it can't open, the phone's own control centre still has it.
export const openAirPlayList = () => void list?.open().catch(() => undefined);
