import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { ROOM_FOR_TAILS } from '@/theme/metrics';

export interface ListHeaderProps {
  title?: string;
  /** Opens the whole list; for the title and the "more" link. */
  onPress?: () => void;
  noMore?: boolean;
  subtitle?: string;
  buttonText?: string;
  icon?: IconName;
  /** A small boxed text above the title. */
  label?: string;
  boldTitle?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  numberOfLines?: number;
  numberOfSubtitleLines?: number;
  adjustsFontSizeToFit?: boolean;
}

/** The heading of a section, with a link to its full list. */
export function ListHeader({
  title,
  onPress,
  noMore = false,
  subtitle,
  buttonText,
  icon,
  label,
  boldTitle = false,
  containerStyles,
  numberOfLines = 2,
  numberOfSubtitleLines = 1,
  adjustsFontSizeToFit = false,
}: ListHeaderProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const moreText = buttonText || translate('sectionList').more;
  const more = !noMore && (
    <PressableOpacity
      onPress={onPress}
      style={[styles.more, subtitle ? styles.moreBesideSubtitle : undefined]}
      aria-label={title ? `${moreText}: ${title}` : moreText}
      hitSlop={8}
    >
      <Text style={styles.moreText} numberOfLines={1} adjustsFontSizeToFit>
        {moreText}
      </Text>
      <Icon name="chevron-right" size={20} color={accentColor} />
    </PressableOpacity>
  );

  return (
    <View style={[styles.container, containerStyles]}>
      {label ? (
        <View style={styles.label}>
          <Text style={styles.labelText}>{label}</Text>
        </View>
      ) : null}
      <View style={styles.row}>
        {/* For touch only: the "more" link does the same for keyboards and screen readers. */}
        <PressableOpacity role="none" style={styles.heading} onPress={onPress} disabled={!onPress}>
          {icon && <Icon name={icon} size={24} color={colors.title} style={styles.icon} />}
          <Text
            role="heading"
            style={[styles.title, boldTitle && styles.boldTitle]}
            numberOfLines={numberOfLines}
            adjustsFontSizeToFit={adjustsFontSizeToFit || !subtitle}
          >
            {title}
          </Text>
        </PressableOpacity>
        {!subtitle && more}
      </View>
      {subtitle ? (
        <View style={styles.row}>
          <Text style={styles.subtitle} numberOfLines={numberOfSubtitleLines}>
            {subtitle}
          </Text>
          {more}
        </View>
      ) : null}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    container: { paddingLeft: 20, paddingRight: 14, paddingTop: 40, paddingBottom: 16 },
    label: {
      alignSelf: 'flex-start',
      marginBottom: 8,
      paddingVertical: 4,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderColor: colors.text,
      borderRadius: 4,
    },
    labelText: {
      fontFamily: FONTS.bold,
      fontSize: 10,
      textTransform: 'uppercase',
      color: colors.text,
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    heading: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    icon: { marginRight: 8 },
    title: { flex: 1, marginRight: 10, fontFamily: FONTS.medium, fontSize: 22, color: colors.text },
    boldTitle: {
      ...ROOM_FOR_TAILS,
      fontFamily: FONTS.bold,
      fontSize: 30,
      lineHeight: 32,
      letterSpacing: -0.75,
      color: colors.title,
    },
    subtitle: {
      ...ROOM_FOR_TAILS,
      flex: 1,
      marginTop: 4,
      marginRight: 20,
      fontFamily: FONTS.book,
      fontSize: 14,
      lineHeight: 15,
      color: colors.subtitle,
    },
    more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
    moreBesideSubtitle: { alignSelf: 'flex-start', marginTop: -5 },
    moreText: { fontFamily: FONTS.medium, fontSize: 14, lineHeight: 22, color: colors.accentColor },
  });
