/*
 * Renders the heading of a section as a row that can be tapped as a whole, with an optional icon
 * before the title and a button at the right end. Row and button share the same onPress. Without
 * it, the row is disabled and the button isn't rendered, which leaves a plain heading.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

interface CarouselHeaderProps {
  title?: string;
  icon?: IconName;
  /** Opens the whole list; without it there is no "show all" button. */
  onPress?: () => void;
  /**
   * Turns off both the row and the button but, unlike a missing onPress, keeps the button visible.
   */
  disabledOnPress?: boolean;
  /**
   * Also begins the button's label for screen readers: "Show all" and the title "Artists" give
   * "Show all: Artists", which tells the buttons of several sections apart. The default is looked
   * up at each render that lacks the prop, not once at load.
   */
  moreButton?: string;
}

/** The heading of a section in My area. */
export function CarouselHeader({
  title,
  icon,
  onPress,
  disabledOnPress = false,
  moreButton = translate('buttons').showAll,
}: CarouselHeaderProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  return (
    // For touch only: the "show all" button does the same for keyboards and screen readers.
    <PressableOpacity role="none" disabled={!onPress || disabledOnPress} onPress={onPress} style={styles.row}>
      <View style={styles.heading}>
        {icon && <Icon name={icon} size={vs(26)} color={colors.title} />}
        <Text role="heading" numberOfLines={1} style={[styles.title, icon && styles.besideIcon]}>
          {title}
        </Text>
      </View>
      {onPress && (
        <PressableOpacity
          aria-label={title ? `${moreButton}: ${title}` : moreButton}
          disabled={disabledOnPress}
          hitSlop={8}
          onPress={onPress}
          style={styles.more}
        >
          <Text style={styles.moreText}>{moreButton}</Text>
          <Icon name="chevron-right" size={vs(26)} color={accentColor} />
        </PressableOpacity>
      )}
    </PressableOpacity>
  );
}

/**
 * Heading and title may both shrink, so a long title is cut off to one line instead of pushing the
 * button out of the row; the gap of 10 keeps them apart. The margin of besideIcon applies only
 * with an icon, so a title without one starts at the row's edge.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      gap: 10,
      marginHorizontal: hs(20),
    },
    heading: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
    title: { flexShrink: 1, fontFamily: FONTS.bold, fontSize: vs(20), color: colors.title },
    besideIcon: { marginLeft: hs(15) },
    more: { flexDirection: 'row', alignItems: 'center' },
    moreText: { fontFamily: FONTS.medium, fontSize: vs(14), color: colors.accentColor },
  });
