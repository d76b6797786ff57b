import { TextInput as PlatformTextInput, type TextInputProps } from 'react-native';

import { MAX_TEXT_SCALE } from './text';

export type TextInputHandle = PlatformTextInput;

export function TextInput(props: TextInputProps & { ref?: React.Ref<TextInputHandle> }) {
  return <PlatformTextInput maxFontSizeMultiplier={MAX_TEXT_SCALE} {...props} />;
}
