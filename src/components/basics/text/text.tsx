import { Platform, Text as PlatformText, type TextProps } from 'react-native';

import { Announcement } from './announcement';
import { FittedText } from './fitted-text';
import { MiddleCutText } from './middle-cut-text';

/** Larger system text sizes stop here, so that layouts hold. */
export const MAX_TEXT_SCALE = 1.25;

// The types know the phones' properties only, and phones know no levels.
const SECTION_HEADING = { 'aria-level': 2 };

/** Android heeds `aria-live` by itself, now and then: it must not say the text twice. */
const SAID = { 'aria-live': 'off' } as const;

const isLive = ({ role, 'aria-live': live }: TextProps) =>
  role === 'alert' || role === 'status' || (live && live !== 'off');

/** With the role "heading" it heads a part of the screen; the screen's own title is a `ScreenTitle`. */
export function Text(props: TextProps & { ref?: React.Ref<PlatformText> }) {
  const { adjustsFontSizeToFit, ellipsizeMode, numberOfLines } = props;
  const Line = ellipsizeMode === 'middle' && numberOfLines === 1 ? MiddleCutText : PlatformText;
  const Shown = adjustsFontSizeToFit ? FittedText : Line;
  const isSaid = Platform.OS !== 'web' && isLive(props);
  return (
    <>
      {isSaid && <Announcement>{props.children}</Announcement>}
      <Shown
        maxFontSizeMultiplier={MAX_TEXT_SCALE}
        {...(props.role === 'heading' && SECTION_HEADING)}
        {...props}
        {...(isSaid && SAID)}
      />
    </>
  );
}
