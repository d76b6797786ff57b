import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { findFocusedRoute, useIsFocused } from '@react-navigation/native';
import { use } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { PartBoundary } from '@/components/basics/part-boundary';
import { TapShield } from '@/components/basics/tap-shield';
import { BottomBarRecentDevice } from '@/components/displays/bottom-bar-device-button/bottom-bar-recent-device';
import { MagnetVideoPlayer } from '@/components/player/magnet-video-player/magnet-video-player';
import { CastAnchor } from '@/platform/google-cast';
import { useAppSelector } from '@/store/hooks';

import { PlayerCover } from '../player-cover';
import { TabButtons } from './tab-buttons';
import { usePlayerPresence } from './use-player-presence';

/** The tabs, and what floats above them on every screen: the player, or else the display button. */
export function BottomBar({ state }: Pick<BottomTabBarProps, 'state'>) {
  const routeName = findFocusedRoute(state)?.name;
  const isArtTour = routeName === 'ArtTour';
  const isLocked = routeName === 'TransferPassword';
  const player = usePlayerPresence(isArtTour);
  const currentArtwork = useAppSelector(({ videoPlayer }) => videoPlayer.currentArtwork);
  const isPlayerFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);
  const isPreviewFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.miniPlayerFullscreen);
  const expansion = useSharedValue(0);
  // False while a remote, a form or another screen covers the tabs.
  const isInFront = useIsFocused();
  const { isCovered, setIsCovered } = use(PlayerCover);
  const isScreenFree = !isArtTour && !isLocked && !isPreviewFullscreen;

  return (
    <>
      {player.isMounted && (
        // The queue survives restarts: a work in it that fails to render would crash every start of the app.
        <PartBoundary data={currentArtwork}>
          <MagnetVideoPlayer
            animationNode={expansion}
            hide={player.isHidden || isLocked}
            artTourMode={isArtTour}
            onCover={setIsCovered}
          />
        </PartBoundary>
      )}
      {isScreenFree && !currentArtwork && isInFront && <BottomBarRecentDevice />}
      <CastAnchor />
      {isScreenFree && !isPlayerFullscreen && (
        <View role="navigation" inert={isCovered} aria-hidden={isCovered}>
          <TabButtons selected={state.index} expansion={expansion} />
          {isInFront && <TapShield />}
        </View>
      )}
    </>
  );
}
