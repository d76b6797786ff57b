/*
 * Lays out three columns: the way out, the caller's children and the settings link, with an
 * optional hint about minimizing. The caller picks the way out and the settings action; going back
 * itself is done here through the navigation. The hint waits for two things, a low counter in the
 * store when the header mounts and the header's measured height. The window's width decides
 * whether there is room for the labelled, equally wide sides.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RemoteMinimizeHint } from '@/components/displays/remote-minimize-hint';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

/**
 * The hint shows while the stored counter is below this: with 2 it still appears, with 3 no more.
 */
const HINTS = 3;

/** Below this width, which only browser windows have, the word "Minimize" is left out for the display's name. */
const NARROW = hs(360);

interface RemoteHeaderFrameProps {
  /** Leaves a remote, or goes back from its settings. Undefined for screens with a back button of their own. */
  wayOut?: 'minimize' | 'back';
  /** Name and state of the controlled display. */
  children: ReactNode;
  /**
   * Without it the right column stays empty but keeps its place, so the name doesn't move off
   * centre.
   */
  onSettingsPress?: () => void;
}

/** Header of every remote and its settings, with the way back, the display's name and a link to the settings. */
export function RemoteHeaderFrame({ wayOut, children, onSettingsPress }: RemoteHeaderFrameProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  // Decides both the icon and the hint. Both kinds of way out do the same on a press: `goBack`.
  const isRemote = wayOut === 'minimize';
  const isNarrow = useWindowDimensions().width < NARROW;
  // Both outer columns get the same basis, which keeps the name in the middle of the window. In
  // narrow windows they shrink to their content, and the name gains the space.
  const side = !isNarrow && styles.side;
  const hintCounter = useAppSelector(({ remote }) => remote.hintCounter);
  // 0 until the first layout. The hint needs the real height, so it isn't rendered before that.
  const [height, setHeight] = useState(0);
  // State without a setter: decided once on mount. If the counter rises while the hint is on
  // screen, the hint must not vanish halfway because of it.
  const [isHinting] = useState(isRemote && hintCounter < HINTS);
  const buttons = translate('buttons');

  // `top || 10` gives devices and windows without an inset at the top a padding of 10.
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(Math.round(nativeEvent.layout.height))}
      style={[styles.header, { paddingTop: top || 10 }]}
    >
      <View style={side}>
        {wayOut && (
          <PressableOpacity
            aria-label={buttons[wayOut]}
            hitSlop={10}
            onPress={() => navigation.goBack()}
            style={styles.back}
          >
            <Icon name={isRemote ? 'chevron-down' : 'chevron-left'} size={vs(22)} color={accentColor} />
            {!isNarrow && <Text style={styles.link}>{buttons[wayOut]}</Text>}
          </PressableOpacity>
        )}
      </View>
      <View style={styles.display}>{children}</View>
      <View style={side}>
        {onSettingsPress && (
          <PressableOpacity hitSlop={10} onPress={onSettingsPress}>
            <Text style={[styles.link, styles.right]}>{buttons.settings}</Text>
          </PressableOpacity>
        )}
      </View>
      {isHinting && height > 0 && <RemoteMinimizeHint headerHeight={height} isVisbile />}
    </View>
  );
}

/**
 * The display column takes what the sides leave and centres its children as a row, so callers can
 * pass an icon and a name without a wrapper.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: {
      zIndex: 3,
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(8),
      paddingHorizontal: hs(14),
      paddingBottom: vs(10),
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
      backgroundColor: colors.background,
    },
    side: { flexBasis: hs(96) },
    back: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
    link: { fontFamily: FONTS.medium, fontSize: vs(16), color: colors.accentColor },
    right: { textAlign: 'right' },
    display: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: hs(5) },
  });
