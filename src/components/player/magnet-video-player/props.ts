import type { SharedValue } from 'react-native-reanimated';

export interface MagnetVideoPlayerProps {
  /** How far the sheet is open, from 0 to 1. The sheet moves it, the tab bar follows. */
  animationNode: SharedValue<number>;
  /** Out of sight, with all that it holds. */
  hide: boolean;
  /** There is no tab bar below the sheet. */
  artTourMode: boolean;
  /** Whether the sheet lies open over everything else. */
  onCover: (covers: boolean) => void;
}
