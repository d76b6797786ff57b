import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

import { FIXED_WIDTHS, getAspectRatio } from './card-sizes';

interface MoreCardProps {
  onPress?: () => void;
  text?: string;
  size?: keyof typeof FIXED_WIDTHS;
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** Last card of a carousel of channels: opens the full list. */
export function MoreCard({
  onPress,
  text = translate('buttons').showMore,
  size = 'medium',
  containerStyles,
  textStyles,
}: MoreCardProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity onPress={onPress} activeOpacity={0.8} style={{ width: FIXED_WIDTHS[size] }}>
      <View style={[styles.area, { aspectRatio: getAspectRatio(size) }, containerStyles]}>
        <Text style={[styles.text, textStyles]}>{text}</Text>
      </View>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    area: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10,
      backgroundColor: colors.previewBackground,
    },
    text: { fontFamily: FONTS.bold, fontSize: vs(18), textAlign: 'center', color: colors.whiteText },
  });
