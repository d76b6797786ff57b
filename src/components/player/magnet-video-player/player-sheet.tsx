/*
 * Draws the sheet that holds the film and keeps it mounted while the layout changes. The shared
 * position in `animationNode` runs from 0 to 1: `useSheet` moves it on drags and on changes of
 * `collapsed` in the store, and the styles here turn it into the sheet's offset, margins and
 * ground. The width comes from `useRowForm`. On a press or a step back `collapsed` changes first
 * and `sheet.isOpened` follows when the animation has finished, so the time in between can be told
 * from the two together.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useRowForm } from '@/components/basics/row-form/use-row-form';
import { TapShield } from '@/components/basics/tap-shield';
import { MagnetVideoHeader } from '@/components/player/magnet-video-header';
import { MagnetVideoPlaylist } from '@/components/player/magnet-video-playlist/magnet-video-playlist';
import { MagnetVideo } from '@/components/player/magnet-video/magnet-video';
import { useCloseOnWayBack } from '@/hooks/use-close-on-way-back';
import { deviceType } from '@/platform/device';
import { useFocusInside } from '@/platform/focus';
import { followHeldOrientation } from '@/platform/orientation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setCollapsed, setFullscreen, setIsRowWide } from '@/store/video-player';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';
import {
  ART_TOUR_BAR_HEIGHT,
  COLLAPSED_PLAYER_HEIGHT,
  COLLAPSED_PLAYER_MARGIN_FROM_TAB_BAR,
  COLLAPSED_PLAYER_MARGIN_HORIZONTAL,
  EXPANDED_PLAYER_HEADER_INFO_HEIGHT,
  EXPANDED_PLAYER_HEADER_RADIUS,
  isAndroid,
  TAB_BAR_HEIGHT,
} from '@/theme/metrics';

import type { MagnetVideoPlayerProps } from './props';
import { usePlayingItem } from './use-playing-item';
import { useRememberPlayed } from './use-remember-played';
import { useSheet } from './use-sheet';

const ROOM_ABOVE_TABS = TAB_BAR_HEIGHT + COLLAPSED_PLAYER_MARGIN_FROM_TAB_BAR;
/** Vertically centred on the art tour's bar, like the button beside it. */
const ROOM_IN_ART_TOUR = (ART_TOUR_BAR_HEIGHT - COLLAPSED_PLAYER_HEIGHT) / 2;

/** Three layouts: a row above the tabs, a sheet with film and queue, and the full screen. */
export function PlayerSheet({ animationNode, hide, artTourMode, onCover }: MagnetVideoPlayerProps) {
  const dispatch = useAppDispatch();
  const { height: windowHeight } = useWindowDimensions();
  const frame = useSafeAreaFrame();
  const insets = useSafeAreaInsets();
  const { isDarkTheme } = useAppearance();
  const isCollapsed = useAppSelector(({ videoPlayer }) => videoPlayer.collapsed);
  const isFullscreen = useAppSelector(({ videoPlayer }) => videoPlayer.fullscreen);
  const areGesturesEnabled = useAppSelector(({ videoPlayer }) => videoPlayer.gesturesEnabled);
  const item = usePlayingItem();
  // Hooks have to run before the early return for a missing item further down, so `item` can be
  // null here; nothing is recorded then.
  useRememberPlayed(item);

  // Android's window height can lack the system bars until the first layout; the frame is measured.
  const sheetHeight = (isAndroid ? frame.height : windowHeight) - insets.top;
  // What stays in sight when collapsed, measured from the window's bottom: the room under the row,
  // the inset and the row itself.
  const rowHeight =
    COLLAPSED_PLAYER_HEIGHT + insets.bottom + (artTourMode ? ROOM_IN_ART_TOUR : ROOM_ABOVE_TABS);
  // `useSheet` divides the finger's way by the distance that `place` multiplies by, so the sheet
  // keeps to the finger. With a height of 800 and 150 for the row, travel is 650: dragging up by
  // 325 gives position 0.5 and leaves an offset of 325.
  const travel = sheetHeight - rowHeight;

  const row = useRowForm(isCollapsed);
  // No dragging in the full screen, nor for a collapsed row that isn't full: `press` has to widen
  // that first.
  const sheet = useSheet(
    animationNode,
    travel,
    areGesturesEnabled && !isFullscreen && (!isCollapsed || row.form === 'full'),
  );
  // The store can ask for the open sheet while the row is narrow. The sheet has the row's width,
  // so the row must become full as well.
  useEffect(() => {
    if (!isCollapsed) row.change('full', 200);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only opening the sheet widens it
  }, [isCollapsed]);
  const isRowWide = row.form === 'full';
  useEffect(() => void dispatch(setIsRowWide(isRowWide)), [isRowWide, dispatch]);
  useFullscreenWhenTurned(sheet.isOpened && !artTourMode);

  // True from the end of the opening until `collapsed` is set, so the page below counts as
  // uncovered while the sheet is still gliding down. The cleanup reports false on unmount too, or
  // the page would stay marked as covered.
  const covers = sheet.isOpened && !isCollapsed && !hide;
  useEffect(() => {
    onCover(covers);
    return () => onCover(false);
  }, [covers, onCover]);
  const layer = useFocusInside(sheet.isOpened && !hide);

  // The page below can have its tabs where "Minimize player" was.
  const isClosing = sheet.isOpened && isCollapsed;
  // Counts the starts of closing: a change to true adds 1, a change back adds 0. Setting state
  // while rendering doesn't loop, because the condition is false in the next pass. The count is
  // the key of `TapShield`, so another closing mounts a new one; at 0 there is none.
  const [last, setLast] = useState({ isClosing, closings: 0 });
  if (isClosing !== last.isClosing) setLast({ isClosing, closings: last.closings + Number(isClosing) });

  // Goes back one layout at a time: out of the full screen first, then down to the row.
  useCloseOnWayBack(sheet.isOpened && !hide, () =>
    dispatch(isFullscreen ? setFullscreen(false) : setCollapsed(true)),
  );

  // A press on a narrow row only widens it. On a full one it changes the store, and the effect in
  // `useSheet` then animates the opening.
  const press = () => {
    if (row.form === 'full') dispatch(setCollapsed(false));
    else row.change('full');
  };

  const isArrow = row.form === 'arrow';
  // In the full screen the offset is 0 whatever the position.
  const place = useAnimatedStyle(() => ({
    width: `${row.width.get()}%`,
    transform: [{ translateY: isFullscreen ? 0 : (1 - animationNode.get()) * travel }],
  }));
  // Only the colour channels, so that each stop below can add its own opacity.
  const ground = isDarkTheme ? '0, 0, 0' : '255, 255, 255';
  // Margins shrink fastest near the row: 5 at position 0.3, then 2.5 at 0.65 and 0 when open. An
  // arrow gets no right margin, as it goes on past the window's edge.
  const box = useAnimatedStyle(() => {
    const position = animationNode.get();
    const margin = interpolate(
      position,
      [0, 0.3, 1],
      [COLLAPSED_PLAYER_MARGIN_HORIZONTAL, 5, 0],
      Extrapolation.CLAMP,
    );
    return {
      marginLeft: margin,
      marginRight: isArrow ? 0 : margin,
      borderTopLeftRadius: isFullscreen ? 0 : EXPANDED_PLAYER_HEADER_RADIUS,
      borderTopRightRadius: isFullscreen ? 0 : EXPANDED_PLAYER_HEADER_RADIUS,
      backgroundColor: isFullscreen
        ? 'rgba(0, 0, 0, 1)'
        : interpolateColor(
            position,
            [0, 0.1, 1],
            [`rgba(${ground}, 0)`, `rgba(${ground}, 0.8)`, `rgba(${ground}, 1)`],
          ),
    };
  });

  if (!item) return null;
  const label = translate('videoPlayer').mobilePlayer;
  // `Gesture.Race` lets the first gesture that activates cancel the other, so one touch can't move
  // both the sheet and the row. Header and queue drop out in the full screen, while `MagnetVideo`
  // keeps its place among the children and with it its state.
  return (
    // Always the same role here: the web renders another element for another role, which would remount the film.
    <View role="region" aria-label={label} style={[styles.window, hide && styles.hidden]}>
      <View
        ref={layer}
        tabIndex={-1}
        {...(sheet.isOpened && { role: 'dialog', 'aria-label': label, 'aria-modal': true })}
        style={[styles.window, styles.layer]}
      >
        <Animated.View
          style={[
            styles.sheet,
            isFullscreen ? styles.fullscreen : { height: sheetHeight, top: insets.top },
            isArrow && styles.aside,
            place,
          ]}
        >
          <Animated.View style={[styles.box, box]}>
            <GestureDetector gesture={Gesture.Race(sheet.drag, row.drag)}>
              <View style={isFullscreen && styles.fill}>
                {!isFullscreen && (
                  <MagnetVideoHeader
                    animationNode={animationNode}
                    isOpened={sheet.isOpened}
                    artwork={item.artwork}
                  />
                )}
                <MagnetVideo
                  item={item}
                  animationNode={animationNode}
                  isVideoOpened={sheet.isOpened}
                  form={row.form}
                  onPress={press}
                  onCollapseToArrow={() => row.change('arrow')}
                />
              </View>
            </GestureDetector>
            {!isFullscreen && (
              <MagnetVideoPlaylist item={item} animationNode={animationNode} isOpened={sheet.isOpened} />
            )}
          </Animated.View>
        </Animated.View>
        {last.closings > 0 && (
          <View style={[styles.top, { height: insets.top + EXPANDED_PLAYER_HEADER_INFO_HEIGHT }]}>
            <TapShield key={last.closings} />
          </View>
        )}
      </View>
    </View>
  );
}

/** Turning a phone to landscape opens the full screen, even where the screen's orientation is locked. */
function useFullscreenWhenTurned(isOpened: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const canTurn = isOpened && isFocused && deviceType === 'Handset';
  // What `followHeldOrientation` returns serves as the cleanup, so following ends as soon as one
  // of the conditions in `canTurn` fails. Only landscape is acted on: turning back to portrait
  // doesn't leave the full screen here.
  useEffect(() => {
    if (!canTurn) return;
    return followHeldOrientation((orientation) => {
      if (orientation === 'landscape' && AppState.currentState === 'active') dispatch(setFullscreen(true));
    });
  }, [canTurn, dispatch]);
}

/**
 * `box-none` lets touches beside the sheet through to the page below. `aside` pushes the arrow 40
 * points over the right edge, where `window` clips it.
 */
const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    inset: 0,
    // In browsers `hidden` still lets focus scroll the overflow into view; `clip` doesn't.
    overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden',
    pointerEvents: 'box-none',
  },
  // Focused by code when the sheet opens: no outline needed.
  layer: { outlineStyle: 'solid', outlineWidth: 0 },
  hidden: { display: 'none' },
  sheet: { position: 'absolute', right: 0, pointerEvents: 'box-none' },
  aside: { right: -40 },
  fullscreen: { top: 0, bottom: 0 },
  box: {
    flex: 1,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  fill: { flex: 1 },
  top: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
