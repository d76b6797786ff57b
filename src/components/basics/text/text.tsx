import { Platform, StyleSheet, Text as PlatformText, type TextProps } from 'react-native';

import { Announcement } from './announcement';
import { FittedText } from './fitted-text';
import { MiddleCutText } from './middle-cut-text';

/** Upper limit for the system's text size, so that layouts hold. */
export const MAX_TEXT_SCALE = 1.25;

// React Native's types lack `aria-level`, and phones have no heading levels.
const SECTION_HEADING = { 'aria-level': 2 };

/** Switches off Android's own `aria-live`: it works only sometimes, and would announce the text twice. */
const SAID = { 'aria-live': 'off' } as const;

const isWeb = Platform.OS === 'web';

const isLive = ({ role, 'aria-live': live }: TextProps) =>
  role === 'alert' || role === 'status' || (live && live !== 'off');

/** The role "heading" is for sections of a screen; the screen's own title is a `ScreenTitle`. */
export function Text(props: TextProps & { ref?: React.Ref<PlatformText> }) {
  const { adjustsFontSizeToFit, ellipsizeMode, numberOfLines } = props;
  const Line = ellipsizeMode === 'middle' && numberOfLines === 1 ? MiddleCutText : PlatformText;
  const Shown = adjustsFontSizeToFit ? FittedText : Line;
  const isSaid = !isWeb && isLive(props);
  return (
    <>
      {isSaid && <Announcement>{props.children}</Announcement>}
      <Shown
        maxFontSizeMultiplier={MAX_TEXT_SCALE}
        {...(props.role === 'heading' && SECTION_HEADING)}
        {...props}
        {...(isSaid && SAID)}
        style={isWeb ? [styles.text, props.style] : props.style}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // As on phones. Browsers would put Arabic and Hebrew names at the far end of their row.
  text: { textAlign: 'left' },
});
