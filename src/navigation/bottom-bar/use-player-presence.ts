import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setCollapsed, setMiniFullscreen } from '@/store/video-player';
import { isIOS } from '@/theme/metrics';

import { useLingering } from './use-lingering';

/** Android is still putting its system bars back when a preview leaves the full screen. */
const PREVIEW_CLOSING_MS = isIOS ? 0 : 500;
const HIDDEN_FOR_MS = 2000;

/**
 * When the player stands above the tabs. It gives way to a preview that fills the screen, and to an art tour on a
 * screen held sideways.
 */
export function usePlayerPresence(isArtTour: boolean) {
  const collapsed = useAppSelector(({ videoPlayer }) => videoPlayer.collapsed);
  const fullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);
  const isPreviewFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.miniPlayerFullscreen);
  const dispatch = useAppDispatch();
  // Where the app keeps the screen upright, the window stays upright too.
  const { width, height } = useWindowDimensions();
  const isSidewaysTour = isArtTour && width > height && !fullscreen;

  useEffect(() => {
    dispatch(setMiniFullscreen(false));
  }, [dispatch]);

  useEffect(() => {
    if (isSidewaysTour && !collapsed) dispatch(setCollapsed(true));
  }, [isSidewaysTour, collapsed, dispatch]);

  const isAway = useLingering(isPreviewFullscreen, PREVIEW_CLOSING_MS);
  const isHidden = useLingering(isSidewaysTour || isPreviewFullscreen, HIDDEN_FOR_MS);
  return { isMounted: !isAway, isHidden };
}
