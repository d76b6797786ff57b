import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { readDisplaySettings } from '@/actions/displays/read-display-settings';
import { Loader } from '@/components/basics/loader/loader';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { setSettings, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';
import { useAppearance } from '@/theme/appearance';

/** Covers the content controls of a display until its lock has loaded. */
export function UnreadLock({ display }: { display: CurrentDisplay }) {
  const { colors } = useAppearance();
  const [hasFailed, setHasFailed] = useState(false);

  const note = (settings: CurrentDisplay['settings']) => {
    // Once the settings are stored, the parent removes this cover.
    store.dispatch(setSettings(settings));
    setHasFailed(!settings);
  };
  const tryAgain = () => {
    setHasFailed(false);
    void readDisplaySettings(display).then(note);
  };
  // Each display has a cover of its own.
  const begin = useEffectEvent(() => void readDisplaySettings(display).then(note));
  useEffect(() => begin(), []);

  return (
    <View style={styles.layer}>
      {hasFailed ? (
        <ScreenLoadFailure isPartOfScreen onRetry={tryAgain} />
      ) : (
        <Animated.View style={[styles.fill, appear.veil]}>
          <View style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: colors.background }]} />
          <Loader />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  fill: { flex: 1 },
  veil: { opacity: 0.7 },
});

const appear = css.create({
  // Delayed, since settings usually load fast: avoids a flash.
  veil: {
    animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDelay: '400ms',
    animationDuration: '200ms',
    animationFillMode: 'both',
  },
});
