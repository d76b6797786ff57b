import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MediaControl } from '@/components/media-controls/media-control';
import { FADE_MS } from '@/components/media-controls/use-fading-controls';
import { translate } from '@/strings/translate';

import type { Neighbours } from '../opened-artwork';

interface MediaControlsProps {
  isShown: boolean;
  isFullScreen: boolean;
  /** What lies below has buttons of its own. */
  isClear: boolean;
  neighbours?: Neighbours;
  onStep: (index: number) => void;
  onFullScreenChange: () => void;
  /** Between the steps. */
  children?: ReactNode;
}

/** Lies over a work: the way to its neighbours and into the full screen. */
export function MediaControls({
  isShown,
  isFullScreen,
  isClear,
  neighbours,
  onStep,
  onFullScreenChange,
  children,
}: MediaControlsProps) {
  const insets = useSafeAreaInsets();
  const texts = translate('controls');
  const steps = neighbours && neighbours.last > 0 ? neighbours : undefined;
  // The types know the phones' properties only.
  const reach = { inert: !isShown };

  return (
    <Animated.View
      {...reach}
      aria-hidden={!isShown}
      style={[
        styles.overlay,
        fade.overlay,
        isFullScreen && {
          top: insets.top,
          right: insets.right,
          bottom: insets.bottom,
          left: insets.left,
        },
        isClear && styles.clear,
        !isShown && styles.hidden,
      ]}
    >
      {isFullScreen && (
        <View style={styles.close}>
          <MediaControl name="x" label={texts.leaveFullScreen} size={30} onPress={onFullScreenChange} />
        </View>
      )}
      <View style={styles.steps}>
        {steps && (
          <MediaControl
            name="skip-back"
            label={texts.previousArtwork}
            size={28}
            isDisabled={steps.index === 0}
            onPress={() => onStep(steps.index - 1)}
          />
        )}
        {children}
        {steps && (
          <MediaControl
            name="skip-forward"
            label={texts.nextArtwork}
            size={28}
            isDisabled={steps.index === steps.last}
            onPress={() => onStep(steps.index + 1)}
          />
        )}
      </View>
      <View style={styles.bar}>
        <MediaControl
          name={isFullScreen ? 'minimize-2' : 'maximize-2'}
          label={isFullScreen ? texts.leaveFullScreen : texts.fullScreen}
          size={20}
          onPress={onFullScreenChange}
        />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.43)',
    // The picture below takes the taps beside the buttons.
    pointerEvents: 'box-none',
  },
  clear: { backgroundColor: 'transparent' },
  hidden: { opacity: 0, pointerEvents: 'none' },
  close: { position: 'absolute', top: 20, right: 20 },
  steps: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 20,
    minWidth: 140,
    pointerEvents: 'box-none',
  },
  bar: {
    position: 'absolute',
    right: 20,
    bottom: 0,
    justifyContent: 'center',
    height: 50,
    pointerEvents: 'box-none',
  },
});

const fade = css.create({
  overlay: { opacity: 1, transitionProperty: 'opacity', transitionDuration: `${FADE_MS}ms` },
});
