import { Text as PlatformText, type TextProps } from 'react-native';

import { FittedText } from './fitted-text';

/** Larger system text sizes stop here, so that layouts hold. */
export const MAX_TEXT_SCALE = 1.25;

export function Text(props: TextProps & { ref?: React.Ref<PlatformText> }) {
  const Shown = props.adjustsFontSizeToFit ? FittedText : PlatformText;
  return <Shown maxFontSizeMultiplier={MAX_TEXT_SCALE} {...props} />;
}
