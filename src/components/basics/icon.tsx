import { type ColorValue, type StyleProp, Text, type TextStyle } from 'react-native';

import { ICON_CODES, ICON_FONT, type IconName } from '@/theme/icon-names';

export interface IconProps {
  name: IconName;
  size: number;
  color: ColorValue;
  style?: StyleProp<TextStyle>;
  ref?: React.Ref<Text>;
}

/** Hidden from screen readers: the control around it has the label. */
export function Icon({ name, size, color, style, ref }: IconProps) {
  return (
    <Text
      ref={ref}
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={[{ fontFamily: ICON_FONT, fontSize: size, lineHeight: size, color }, style]}
    >
      {String.fromCodePoint(ICON_CODES[name])}
    </Text>
  );
}
