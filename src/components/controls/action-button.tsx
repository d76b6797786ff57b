import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import {
  PressableOpacity,
  type PressableOpacityProps,
} from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

interface ActionButtonProps extends Omit<PressableOpacityProps, 'style' | 'children' | 'disabled'> {
  text?: string;
  additionalText?: string;
  /** Greyed out and disabled when false. */
  isActive?: boolean;
  loading?: boolean;
  btnStyle?: 'pink' | 'white';
  show?: boolean;
  iconName?: IconName;
  iconColor?: string;
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  /** For a bar inside a control that takes the presses. */
  useView?: boolean;
}

/** The bar at the bottom edge of a form. */
export function ActionButton({
  text,
  additionalText,
  isActive = true,
  loading = false,
  btnStyle = 'pink',
  show = true,
  iconName,
  iconColor,
  containerStyles,
  textStyles,
  useView = false,
  onPress,
  ...rest
}: ActionButtonProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  if (!show) return null;

  const look = isActive ? btnStyle : 'inactive';
  const style = [styles.bar, styles[look], containerStyles, iconName && styles.row];
  const lightColor = look === 'white' ? accentColor : colors.whiteBackground;
  const content = loading ? (
    <Loader
      size="small"
      loaderColor={btnStyle === 'white' ? accentColor : colors.whiteBackground}
      containerStyle={styles.loader}
    />
  ) : (
    <>
      {iconName && <Icon name={iconName} size={22} color={iconColor ?? accentColor} style={styles.icon} />}
      <Text style={[styles.text, styles[`${look}Text`], iconName && styles.textBesideIcon, textStyles]}>
        {text}
      </Text>
      {additionalText && <Text style={[styles.additionalText, { color: lightColor }]}>{additionalText}</Text>}
    </>
  );

  if (useView) return <View style={style}>{content}</View>;
  return (
    <PressableOpacity
      aria-label={[text, additionalText].filter(Boolean).join(', ')}
      aria-busy={loading}
      disabled={!isActive || loading}
      onPress={onPress}
      style={style}
      {...rest}
    >
      {content}
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      alignItems: 'center',
      justifyContent: 'center',
    },
    row: { flexDirection: 'row' },
    pink: { paddingVertical: 18.36, backgroundColor: colors.accentColor },
    white: { paddingVertical: 16.66, borderWidth: 1.66, borderColor: colors.accentColor },
    inactive: isDarkTheme
      ? { paddingVertical: 15.5, backgroundColor: colors.slateGray }
      : {
          paddingVertical: 15.5,
          backgroundColor: colors.whiteBackground,
          borderWidth: 1.66,
          borderColor: colors.text,
        },
    text: { fontFamily: FONTS.bold, fontSize: 16, textTransform: 'uppercase', textAlign: 'center' },
    pinkText: { color: colors.whiteText },
    whiteText: { color: colors.accentColor },
    inactiveText: { fontSize: 18, color: colors.text },
    textBesideIcon: { marginLeft: 10 },
    additionalText: { fontFamily: FONTS.light, fontSize: 12 },
    icon: { marginVertical: -3 },
    loader: { flex: 0 },
  });
