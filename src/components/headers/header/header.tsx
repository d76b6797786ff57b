/*
 * Draws a back button at the left and, if there is one, a title centred across the width, below
 * padding for the top inset. It keeps no state and doesn't navigate: the caller's onBackPress
 * decides where the way back leads. The room above the content depends on both the inset and the
 * title.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface HeaderProps {
  onBackPress: () => void;
  /** The text beside the chevron. */
  back?: string;
  /**
   * An empty title counts as none and can select the taller bar.
   */
  title?: string;
  /** Leaves only the area behind the status bar. */
  noHeader?: boolean;
  /**
   * Comes last in the bar's styles, so it overrides the heights and paddings set here, but not the
   * padding of the outer view. It has no effect with noHeader.
   */
  containerStyles?: StyleProp<ViewStyle>;
}

/** The header of most screens: a back button and a title. */
export function Header({ onBackPress, back, title, noHeader = false, containerStyles }: HeaderProps) {
  const [styles, accentColor] = useStyles(createStyles);
  // An inset of 0 is replaced by a padding of 10. If the title is missing too, the header is at
  // least 10 + 64 = 74 high, compared with 10 + 54 = 64 with a title.
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.container, { paddingTop: top || 10 }]}>
      {!noHeader && (
        <View style={[styles.bar, !top && !title && styles.untitledBar, containerStyles]}>
          {title ? (
            <View style={styles.titleBox}>
              <ScreenTitle numberOfLines={1} style={styles.title}>
                {title}
              </ScreenTitle>
            </View>
          ) : null}
          <PressableOpacity
            aria-label={back || translate('buttons.back')}
            hitSlop={10}
            onPress={onBackPress}
            style={styles.back}
          >
            <Icon name="chevron-left" size={24} color={accentColor} />
            <Text style={styles.backText}>{back}</Text>
          </PressableOpacity>
        </View>
      )}
    </View>
  );
}

/**
 * The back button is absolute and adds no height, so an untitled bar gets its room from minHeight
 * alone. The button's bottom offset of 10 matches the bar's bottom padding, and the title's side
 * padding of 80 reserves space for chevron and text.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    container: { backgroundColor: colors.background },
    bar: { flexDirection: 'row', minHeight: 54, paddingTop: 20, paddingBottom: 10 },
    untitledBar: { minHeight: 64, paddingTop: 30 },
    back: {
      position: 'absolute',
      bottom: 10,
      left: 0,
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: 10,
    },
    backText: { fontFamily: FONTS.medium, fontSize: 14, color: colors.accentColor },
    titleBox: { width: '100%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 80 },
    title: { fontFamily: FONTS.medium, fontSize: 18, color: colors.title },
  });
