/*
 * A wide call-to-action bar that shows either a loader or its content: an optional icon, a title
 * and an optional subtitle. Three separate flags block the press, but they look different:
 * inactive turns the bar grey, loading swaps the content for the loader, and disabled changes
 * nothing in the styles set here. The caller's styles are layered on top, except for the title
 * colour of an inactive button.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader, type LoaderSize } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, isIOS, vs } from '@/theme/metrics';

/**
 * The bar has this height in every state unless style overrides it, so swapping the title for the
 * loader doesn't move the layout around it.
 */
export const BUTTON_HEIGHT = vs(52);

/**
 * All props are optional: without a title or a subtitle the label for screen readers is simply
 * shorter or empty.
 */
export interface SubmitButtonProps {
  title?: string;
  subtitle?: string;
  onPress?: () => void;
  /** Greyed out and disabled when false. */
  isActive?: boolean;
  loading?: boolean;
  /** Disabled, but looks the same. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  icon?: IconName;
  iconSize?: number;
  iconColor?: string;
  iconStyle?: StyleProp<TextStyle>;
  /** Ignored on iOS. */
  indicatorSize?: LoaderSize;
  indicatorColor?: string;
  withDebounce?: boolean;
  adjustsFontSizeToFit?: boolean;
  numberOfLines?: number;
}

export function SubmitButton({
  title,
  subtitle,
  onPress,
  isActive = true,
  loading = false,
  disabled = false,
  style,
  titleStyle,
  subtitleStyle,
  icon,
  iconSize = 24,
  iconColor,
  iconStyle,
  indicatorSize = 'small',
  indicatorColor,
  withDebounce = false,
  adjustsFontSizeToFit = false,
  numberOfLines,
}: SubmitButtonProps) {
  // The label is put together from the texts, not read from the children, so it survives while the
  // loader replaces them: "Pay" and "Two works" give "Pay, Two works", and a missing subtitle
  // leaves no stray comma.
  const [styles, , colors] = useStyles(createStyles);

  // The order inside the style arrays matters. For the bar, style comes after inactiveBar, so a
  // background passed by the caller also covers the inactive grey. For the title it is the other
  // way round: inactiveTitle comes last and beats titleStyle.
  return (
    <PressableOpacity
      aria-label={[title, subtitle].filter(Boolean).join(', ')}
      aria-busy={loading}
      disabled={!isActive || loading || disabled}
      onPress={onPress}
      withDebounce={withDebounce}
      style={[styles.bar, !isActive && styles.inactiveBar, style]}
    >
      {loading ? (
        <Loader
          size={isIOS ? 'small' : indicatorSize}
          loaderColor={indicatorColor ?? colors.whiteText}
          containerStyle={styles.loader}
        />
      ) : (
        <View style={styles.content}>
          {icon && (
            <Icon
              name={icon}
              size={iconSize}
              color={iconColor ?? colors.whiteText}
              style={[styles.icon, iconStyle]}
            />
          )}
          <View style={styles.texts}>
            <Text
              adjustsFontSizeToFit={adjustsFontSizeToFit}
              numberOfLines={numberOfLines}
              style={[styles.title, titleStyle, !isActive && styles.inactiveTitle]}
            >
              {title}
            </Text>
            {subtitle && <Text style={subtitleStyle}>{subtitle}</Text>}
          </View>
        </View>
      )}
    </PressableOpacity>
  );
}

/**
 * useStyles hands over the theme flag as well, because the inactive bar takes a different colour
 * in the dark theme. The inactive title is the same grey in both. In texts, flexShrink lets a long
 * title give way instead of pushing the icon out of the bar.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    bar: {
      height: BUTTON_HEIGHT,
      borderRadius: 5,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.accentColor,
    },
    inactiveBar: {
      backgroundColor: isDarkTheme ? colors.neutralDark : colors.strokeColor,
    },
    loader: {
      flex: 0,
    },
    content: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      maxWidth: '100%',
      paddingHorizontal: hs(10),
    },
    texts: {
      flexShrink: 1,
      alignItems: 'center',
    },
    title: {
      fontFamily: FONTS.bold,
      fontSize: vs(17),
      textTransform: 'uppercase',
      textAlign: 'center',
      color: colors.whiteText,
    },
    inactiveTitle: {
      color: '#B8B6AF',
    },
    icon: {
      marginRight: hs(10),
    },
  });
