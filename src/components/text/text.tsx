import { Text as PlatformText, type TextProps } from 'react-native';

/** Larger system text sizes stop here, so that layouts hold. */
export const MAX_TEXT_SCALE = 1.25;

export function Text(props: TextProps & { ref?: React.Ref<PlatformText> }) {
  return <PlatformText maxFontSizeMultiplier={MAX_TEXT_SCALE} {...props} />;
}
