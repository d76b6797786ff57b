import type { SharedValue } from 'react-native-reanimated';

export interface MagnetVideoPlayerProps {
  /** How far the sheet is open, from 0 to 1. The sheet moves it, the tab bar follows. */
  animationNode: SharedValue<number>;
  /** Hides the player without unmounting it. */
  hide: boolean;
  /** There is no tab bar below the sheet. */
  artTourMode: boolean;
  /** Called with whether the open sheet covers the page. */
  onCover: (covers: boolean) => void;
}
