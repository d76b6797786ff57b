/*
 * Keeps a button mounted and slides it past the right edge of its parent instead of removing it,
 * so both showing and hiding can be animated. While it is out of view, `shown` also takes it out
 * of the tab order and hides it from screen readers, since it could otherwise still be reached
 * there.
 */
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Scrolls a long list back to the top. */
export function FloatingButton({ onPress, shown }: { onPress: () => void; shown: boolean }) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <Animated.View style={[styles.place, motion.slide, { right: shown ? 24 : -44 }]}>
      <PressableOpacity
        aria-label={translate('controls').scrollToTop}
        aria-hidden={!shown}
        tabIndex={shown ? 0 : -1}
        onPress={onPress}
        style={styles.button}
      >
        <Icon name="chevron-up" size={26} color={accentColor} />
      </PressableOpacity>
    </Animated.View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    place: { position: 'absolute', bottom: 24, zIndex: 1 },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 40,
      height: 40,
      borderRadius: 8,
      backgroundColor: colors.componentBackground,
      boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.4)',
    },
  });

/**
 * Only `right` moves. The button is 40 wide, so at -44 its box ends 4 past the edge; at 24 it is
 * fully in view.
 */
const motion = css.create({ slide: { transitionProperty: 'right', transitionDuration: '250ms' } });
