import { useEffect, useState } from 'react';
import { TextInput as BrowserTextInput, type TextInputProps } from 'react-native';

interface BrowserTextInputProps extends TextInputProps {
  ref: React.RefObject<BrowserTextInput | null>;
}

/**
 * Input methods, such as those for Japanese, add all that they hold to a text that is changed while they compose. So a
 * field whose owner rewrites what is typed shows the result only once it is composed.
 */
export function TextInput({ ref, value, onChange, ...props }: BrowserTextInputProps) {
  /** A text being composed, and what its owner has made of it: undefined until the next render brings it. */
  const [composed, setComposed] = useState<{ text: string; result?: string }>();
  if (composed && composed.result !== value) {
    const isRewritten = composed.result === undefined && composed.text !== value;
    setComposed(isRewritten ? { ...composed, result: value } : undefined);
  }
  useEffect(() => {
    const input = ref.current as unknown as HTMLElement | null;
    if (!composed || !input) return;
    let timer: ReturnType<typeof setTimeout>;
    // Not at once: older versions of Firefox report the last change only after this event.
    const end = () => (timer = setTimeout(() => setComposed(undefined)));
    input.addEventListener('compositionend', end);
    input.addEventListener('blur', end);
    return () => {
      clearTimeout(timer);
      input.removeEventListener('compositionend', end);
      input.removeEventListener('blur', end);
    };
  }, [composed, ref]);

  return (
    <BrowserTextInput
      {...props}
      ref={ref}
      value={composed?.result === undefined ? value : composed.text}
      onChange={(event) => {
        const { isComposing, text } = event.nativeEvent as unknown as InputEvent & { text: string };
        setComposed(isComposing ? { text } : undefined);
        onChange?.(event);
      }}
    />
  );
}
