import type { ViewStyle } from 'react-native';

import {
  COLLAPSED_VIDEO_PLAYER_HEIGHT,
  COLLAPSED_VIDEO_PLAYER_MARGIN,
  COLLAPSED_VIDEO_PLAYER_WIDTH,
} from '@/theme/metrics';

/** Same size as the film in the collapsed player. */
export const THUMBNAIL = {
  alignItems: 'center',
  justifyContent: 'center',
  width: COLLAPSED_VIDEO_PLAYER_WIDTH,
  height: COLLAPSED_VIDEO_PLAYER_HEIGHT,
  margin: COLLAPSED_VIDEO_PLAYER_MARGIN,
  borderRadius: 8,
  overflow: 'hidden',
} satisfies ViewStyle;
