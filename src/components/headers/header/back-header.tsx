/*
 * Floats a chevron and the name of the opener over the content, without a background of its own.
 * Text and press action both come from useWayBack, so it takes no props but needs a screen whose
 * params that hook can read.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

import { useWayBack } from './use-way-back';

/** The back button of a page whose picture reaches the top of the screen. */
export function BackHeader() {
  // Used as an offset, not as padding, so the picture can continue behind the status bar.
  const { top } = useSafeAreaInsets();
  // An empty origin leaves just the chevron, and the label for screen readers falls back to the
  // translated "back".
  const { from, leave } = useWayBack();

  return (
    <PressableOpacity
      aria-label={from || translate('buttons').back}
      onPress={leave}
      style={[styles.back, { top }]}
    >
      <Icon name="chevron-left" size={26} color={BASE_COLORS.whiteText} style={styles.shadow} />
      <Text numberOfLines={1} style={[styles.from, styles.shadow]}>
        {from}
      </Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  back: {
    position: 'absolute',
    left: 12,
    zIndex: 100,
    flexDirection: 'row',
    alignItems: 'center',
    height: 45,
    maxWidth: '80%',
  },
  from: { flexShrink: 1, fontFamily: FONTS.medium, fontSize: 15, color: BASE_COLORS.whiteText },
  // Keeps icon and text readable on any picture.
  shadow: {
    textShadowColor: 'rgba(0, 0, 0, 0.8)',
    textShadowOffset: { width: -1, height: 1 },
    textShadowRadius: 2,
  },
});
