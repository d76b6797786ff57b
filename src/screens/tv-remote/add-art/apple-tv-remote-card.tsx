import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Shimmer } from '@/components/basics/shimmer';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

export interface AppleTvRemoteCardProps {
  title: string;
  subtitle?: string;
  image?: ImageSourcePropType;
  icon?: IconName | 'editors';
  iconColor?: string;
  iconBackground?: string;
  containerStyles?: StyleProp<ViewStyle>;
  cardWidth: number;
  onPress: () => void;
}

/** Something that can be sent to the TV. */
export function AppleTvRemoteCard({
  title,
  subtitle,
  image,
  icon,
  iconColor,
  iconBackground,
  containerStyles,
  cardWidth,
  onPress,
}: AppleTvRemoteCardProps) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <PressableOpacity
      aria-label={[title, subtitle].filter(Boolean).join(', ')}
      // A double tap would send it twice.
      withDebounce
      onPress={onPress}
      style={[styles.card, { width: cardWidth, height: cardWidth }, containerStyles]}
    >
      {image && (
        <>
          <Picture source={image} contentFit="cover" style={StyleSheet.absoluteFill} />
          <View style={[StyleSheet.absoluteFill, styles.veil]} />
        </>
      )}
      {icon && (
        <View style={[styles.circle, iconBackground ? { backgroundColor: iconBackground } : null]}>
          {icon === 'editors' ? (
            <Picture
              source={require('@/assets/turquoise-editors-pick.png')}
              contentFit="contain"
              style={styles.editors}
            />
          ) : (
            <Icon name={icon} size={vs(36)} color={iconColor ?? accentColor} />
          )}
        </View>
      )}
      <Text numberOfLines={2} ellipsizeMode="middle" style={styles.title}>
        {title}
      </Text>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    </PressableOpacity>
  );
}

interface SkeletonAppleTvRemoteCardProps {
  width: number;
  separatorWidth: number;
}

export function SkeletonAppleTvRemoteCard({ width, separatorWidth }: SkeletonAppleTvRemoteCardProps) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={[styles.skeleton, { width, height: width, marginRight: separatorWidth }]}>
      <Shimmer style={StyleSheet.absoluteFill} />
      <View style={[styles.bar, { width: width / 2 }]} />
    </View>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    card: {
      justifyContent: 'flex-end',
      padding: hs(14),
      overflow: 'hidden',
      borderRadius: vs(10),
      backgroundColor: isDarkTheme ? colors.darkGrey : colors.grey,
    },
    veil: { backgroundColor: 'rgba(0, 0, 0, 0.15)' },
    circle: {
      position: 'absolute',
      top: vs(20),
      left: hs(20),
      alignItems: 'center',
      justifyContent: 'center',
      width: vs(64),
      height: vs(64),
      borderRadius: vs(32),
      backgroundColor: colors.whiteBackground,
    },
    editors: { width: hs(36), height: vs(27) },
    title: {
      fontFamily: FONTS.bold,
      fontSize: vs(18),
      color: colors.whiteText,
      textShadowColor: 'rgba(0, 0, 0, 0.9)',
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: 6,
    },
    subtitle: {
      marginTop: vs(2),
      fontFamily: FONTS.book,
      fontSize: vs(16),
      color: colors.whiteText,
      textShadowColor: 'rgba(0, 0, 0, 0.9)',
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: 6,
    },
    skeleton: { justifyContent: 'flex-end', padding: hs(14), overflow: 'hidden', borderRadius: vs(10) },
    bar: { height: vs(20), borderRadius: 4, backgroundColor: colors.disabled },
  });
