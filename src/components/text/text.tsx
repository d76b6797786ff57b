import { Text as PlatformText, type TextProps } from 'react-native';

import { FittedText } from './fitted-text';

/** Larger system text sizes stop here, so that layouts hold. */
export const MAX_TEXT_SCALE = 1.25;

// The types know the phones' properties only, and phones know no levels.
const SECTION_HEADING = { 'aria-level': 2 };

/** With the role "heading" it heads a part of the screen; the screen's own title is a `ScreenTitle`. */
export function Text(props: TextProps & { ref?: React.Ref<PlatformText> }) {
  const Shown = props.adjustsFontSizeToFit ? FittedText : PlatformText;
  return (
    <Shown
      maxFontSizeMultiplier={MAX_TEXT_SCALE}
      {...(props.role === 'heading' && SECTION_HEADING)}
      {...props}
    />
  );
}
