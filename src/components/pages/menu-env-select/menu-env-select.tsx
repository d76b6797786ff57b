/*
 * Renders the version label and counts the taps on it; five quick taps or one long press load the
 * menu's module and mount the menu. The running tap series sits in a ref, so counting causes no
 * render, while the loaded component, its open flag and the number of openings by taps are state.
 * Once loaded, the menu stays mounted, and closing it only clears the flag.
 */
import { type ComponentType, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { getAPIVersion } from '@/environment/environment';
import { showShortToast } from '@/platform/short-toast';
import { rememberPlace } from '@/routes/place';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import type { DeveloperMenuProps } from './developer-menu';

const TAPS_TO_OPEN = 5;
/** Longest time from the first tap to the last, in milliseconds. */
const MAX_TAPPING_TIME = 2000;
/**
 * In milliseconds. A press released sooner counts as a tap.
 */
const PRESS_TO_OPEN = 4000;
/**
 * With a start of -Infinity the elapsed time is infinite, so the next tap begins a new series with
 * a count of 1.
 */
const NO_TAPS = { start: -Infinity, count: 0 };

/**
 * Shows the app's version and environment. Taps or a long press open the hidden developer menu, whose code is
 * loaded only then.
 */
export function MenuEnvSelect() {
  const [styles] = useStyles(createStyles);
  const taps = useRef(NO_TAPS);
  const [DeveloperMenu, setDeveloperMenu] = useState<ComponentType<DeveloperMenuProps>>();
  const [isOpen, setIsOpen] = useState(false);
  const [tapOpenings, setTapOpenings] = useState(0);

  const open = () => {
    // Taken before the import starts. When the module arrives, the menu opens only if here() still
    // returns something.
    const here = rememberPlace();
    import('./developer-menu').then(
      (module) => {
        // A state setter calls any function it is given as an updater. The component is a function
        // too, so it is wrapped in one that returns it.
        setDeveloperMenu(() => module.DeveloperMenu);
        setIsOpen(Boolean(here()));
      },
      () => showShortToast(translate('alerts').someErrorHappened),
    );
  };

  const countTap = () => {
    const now = performance.now();
    const { start, count } = taps.current;
    // Taps at 0, 400, 800, 1200 and 1600 ms count from 1 to 5 and open the menu. If the fifth came
    // at 2000 ms, it would fall outside the window and start a new series with a count of 1.
    taps.current = now - start < MAX_TAPPING_TIME ? { start, count: count + 1 } : { start: now, count: 1 };
    if (taps.current.count < TAPS_TO_OPEN) return;
    // Without this reset, a sixth quick tap would open the menu again.
    taps.current = NO_TAPS;
    setTapOpenings(tapOpenings + 1);
    open();
  };

  return (
    <>
      <Pressable
        role="button"
        onPress={countTap}
        onLongPress={open}
        delayLongPress={PRESS_TO_OPEN}
        style={({ pressed }) => [styles.label, pressed && styles.pressed]}
      >
        {({ pressed }) => (
          <Text style={[styles.version, pressed && styles.pressedVersion]}>{getAPIVersion()}</Text>
        )}
      </Pressable>
      {DeveloperMenu && (
        <DeveloperMenu isOpen={isOpen} onClose={() => setIsOpen(false)} tapOpenings={tapOpenings} />
      )}
    </>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    label: {
      paddingVertical: 12,
      // Aligns the text with the content above; the background of a press extends beyond it.
      marginHorizontal: -16,
      paddingHorizontal: 16,
      borderRadius: 8,
      userSelect: 'none',
    },
    pressed: { backgroundColor: colors.accentColor },
    version: { fontFamily: FONTS.book, fontSize: 13, color: colors.subtitle },
    pressedVersion: { color: colors.whiteText },
  });
