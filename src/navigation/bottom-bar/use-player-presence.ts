import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useEasedLayout } from '@/hooks/use-eased-layout';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setCollapsed, setMiniFullscreen } from '@/store/video-player';
import { isIOS } from '@/theme/metrics';

import { useLingering } from './use-lingering';

/** When a preview leaves full screen, Android takes this long to restore its system bars. */
const PREVIEW_CLOSING_MS = isIOS ? 0 : 500;
const HIDDEN_FOR_MS = 2000;

/**
 * When the player is shown above the tabs. It hides for a full-screen preview, and for an art tour in landscape. If a
 * receiver is connected it stays mounted, since it sends the queue there, also after the connection was lost.
 */
export function usePlayerPresence(isArtTour: boolean) {
  const collapsed = useAppSelector(({ videoPlayer }) => videoPlayer.collapsed);
  const fullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);
  const isPreviewFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.miniPlayerFullscreen);
  const hasWork = useAppSelector(({ videoPlayer }) => Boolean(videoPlayer.currentArtwork));
  const isCasting = useAppSelector(({ videoPlayer }) => videoPlayer.googleCastConnected);
  const dispatch = useAppDispatch();
  // Where the app locks the screen to portrait, the window stays in portrait too.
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
  // Only its return, and only if there is something to show: otherwise the next page would be eased.
  useEasedLayout(isHidden, hasWork && !isHidden);
  const [wasCasting, setWasCasting] = useState(false);
  const isNeeded = isAway && (isCasting || wasCasting);
  if (isNeeded !== wasCasting) setWasCasting(isNeeded);
  return { isMounted: !isAway || isNeeded, isHidden };
}
