import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { deviceType } from '@/platform/device';
import { MAX_IPAD_WIDTH } from '@/theme/metrics';
import { useAppSelector } from '@/store/hooks';

const isDesktop = deviceType === 'Desktop';

/**
 * The window's size. On a computer it follows once the window has rested, so that dragging its edge
 * doesn't lay out every grid at each step, and stops growing at the width of the app's content.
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
  return live.width >= MAX_IPAD_WIDTH && !fillsWindow ? { ...rested, width: MAX_IPAD_WIDTH } : rested;
}
