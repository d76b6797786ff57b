import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CHILDREN_ONLY } from '@/components/basics/children-only';
import { MediaControl } from '@/components/media/media-controls/media-control';
import { FADE_MS, type FocusHold } from '@/components/media/media-controls/use-fading-controls';
import { PLAYER_ACTIONS } from '@/messaging/analytics/names';
import { translate } from '@/strings/translate';

import type { Neighbours } from '../opened-artwork';

/** Named as in analytics. */
export type FullScreenAction = (typeof PLAYER_ACTIONS)[
  'FULLSCREEN' | 'CLOSE_FULLSCREEN' | 'CLOSE_FULLSCREEN_SWIPE'];

/** Slots for the controls of a kind of media. */
export interface MediaControlSlots {
  /** Between the buttons for the previous and the next work. */
  middle?: ReactNode;
  /** In the bar, before and after the full-screen button. */
  bar?: ReactNode;
  end?: ReactNode;
  /** A film that waits on its poster opens no full screen. */
  isWaiting?: boolean;
}

interface MediaControlsProps {
  isShown: boolean;
  focusHold: FocusHold;
  isFullScreen: boolean;
  isPicture: boolean;
  /** The media shows a notice with buttons in its middle, which the controls must leave free. */
  isClear: boolean;
  neighbours?: Neighbours;
  onStep: (way: 'next' | 'previous') => void;
  onFullScreenChange: (action: FullScreenAction) => void;
  slots?: MediaControlSlots;
}

/** Overlay on a work with buttons for its neighbours and for full screen. */
export function MediaControls({
  isShown,
  focusHold,
  isFullScreen,
  isPicture,
  isClear,
  neighbours,
  onStep,
  onFullScreenChange,
  slots,
}: MediaControlsProps) {
  const insets = useSafeAreaInsets();
  const texts = translate('controls');
  const steps = neighbours && neighbours.last > 0 ? neighbours : undefined;

  return (
    <Animated.View
      inert={!isShown}
      {...focusHold}
      aria-hidden={!isShown}
      style={[styles.overlay, fade.overlay, isClear && styles.clear, !isShown && styles.hidden]}
    >
      <View style={[styles.buttons, isFullScreen && insets]}>
        {isFullScreen && (
          <View style={styles.close}>
            <MediaControl
              name="x"
              label={texts.leaveFullScreen}
              size={isPicture ? 30 : 36}
              onPress={() => onFullScreenChange(PLAYER_ACTIONS.CLOSE_FULLSCREEN)}
            />
          </View>
        )}
        <View style={[styles.steps, isClear && styles.lowSteps]}>
          {steps && (
            <MediaControl
              name="skip-back"
              label={texts.previousArtwork}
              size={28}
              isDisabled={steps.index === 0}
              onPress={() => onStep('previous')}
            />
          )}
          {slots?.middle}
          {steps && (
            <MediaControl
              name="skip-forward"
              label={texts.nextArtwork}
              size={28}
              isDisabled={steps.index === steps.last}
              onPress={() => onStep('next')}
            />
          )}
        </View>
        <View style={[styles.bar, isFullScreen && styles.raised]}>
          {slots?.bar}
          {(isFullScreen || !slots?.isWaiting) && (
            <MediaControl
              name={isFullScreen && !isPicture ? 'minimize-2' : 'maximize-2'}
              label={isFullScreen ? texts.leaveFullScreen : texts.fullScreen}
              size={20}
              onPress={() => onFullScreenChange(PLAYER_ACTIONS.FULLSCREEN)}
            />
          )}
          {slots?.end}
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0, 0, 0, 0.43)',
    // Taps beside the buttons go to the picture below.
    pointerEvents: CHILDREN_ONLY,
  },
  clear: { backgroundColor: 'transparent' },
  hidden: { opacity: 0, pointerEvents: 'none' },
  buttons: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  close: { position: 'absolute', top: 20, right: 20, pointerEvents: 'auto' },
  steps: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 20,
    minWidth: 140,
    pointerEvents: 'box-none',
  },
  lowSteps: { position: 'absolute', bottom: 20, height: 50 },
  bar: {
    position: 'absolute',
    right: 20,
    bottom: 0,
    left: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 16,
    height: 50,
    pointerEvents: 'box-none',
  },
  raised: { bottom: 20 },
});

const fade = css.create({
  overlay: { opacity: 1, transitionProperty: 'opacity', transitionDuration: `${FADE_MS}ms` },
});
