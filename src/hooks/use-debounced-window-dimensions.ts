import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { deviceType } from '@/platform/device';
import { MAX_IPAD_WIDTH } from '@/theme/metrics';
import { useAppSelector } from '@/store/hooks';

const isDesktop = deviceType === 'Desktop';

/**
 * The window's size. On computers it is debounced, so that dragging the window's edge doesn't lay out every grid at
 * each step, and limited to the width of the app's content.
 */
export function useDebouncedWindowDimensions(delay = 1000) {
  const live = useWindowDimensions();
  const [rested, setRested] = useState(live);
  const fillsWindow = useAppSelector(
    ({ videoPlayer }) => videoPlayer.fullscreen || videoPlayer.miniPlayerFullscreen,
  );

  useEffect(() => {
    if (!isDesktop) return;
    const timer = setTimeout(() => setRested(live), delay);
    return () => clearTimeout(timer);
  }, [live, delay]);

  if (!isDesktop) return live;
  if (fillsWindow) return rested;
  const { width } = live.width >= MAX_IPAD_WIDTH ? live : rested;
  return { ...rested, width: Math.min(width, MAX_IPAD_WIDTH) };
}
