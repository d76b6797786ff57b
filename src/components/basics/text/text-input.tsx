import { useEffect, useImperativeHandle, useRef } from 'react';
import { Platform, type TextInput as TextInputElement, type TextInputProps } from 'react-native';

import { TextInput as PlatformTextInput } from '@/platform/text-input';
import { useAppearance } from '@/theme/appearance';
import { isAndroid } from '@/theme/metrics';

import { MAX_TEXT_SCALE } from './text';

export type TextInputHandle = TextInputElement;

/** Android opens no keyboard for a field that gets the focus while its window is still opening. */
export const OPENING_TIME = isAndroid ? 250 : 0;

/** For searches: on phones Enter closes the keyboard, which covers the hits; in browsers people go on typing. */
export const SEARCH_SUBMIT = Platform.OS === 'web' ? 'submit' : 'blurAndSubmit';

export function TextInput({
  ref,
  autoFocus = false,
  ...props
}: TextInputProps & { ref?: React.Ref<TextInputHandle> }) {
  const { theme } = useAppearance();
  const input = useRef<TextInputHandle>(null);
  useImperativeHandle(ref, () => input.current!, []);
  const focusesLate = isAndroid && autoFocus;
  useEffect(() => {
    if (!focusesLate) return;
    const timer = setTimeout(() => input.current?.focus(), OPENING_TIME);
    return () => clearTimeout(timer);
  }, [focusesLate]);
  return (
    <PlatformTextInput
      maxFontSizeMultiplier={MAX_TEXT_SCALE}
      keyboardAppearance={theme}
      {...props}
      // Browsers don't support `submitBehavior`.
      blurOnSubmit={props.submitBehavior === 'submit' ? false : undefined}
      ref={input}
      autoFocus={autoFocus && !isAndroid}
    />
  );
}
