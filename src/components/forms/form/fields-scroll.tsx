import { ScrollView, type ScrollViewProps } from 'react-native';

import { KEYBOARD_DISMISS_MODE, useKeyboardHeight } from '@/platform/keyboard';
import { isIOS } from '@/theme/metrics';

/** Content that scrolls and holds fields: the one with the focus stays clear of the keyboard. */
export function FieldsScroll({ style, ...props }: ScrollViewProps) {
  const keyboardHeight = useKeyboardHeight();
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardDismissMode={KEYBOARD_DISMISS_MODE}
      keyboardShouldPersistTaps="handled"
      // iOS moves the content itself; elsewhere the visible part shrinks.
      style={[style, !isIOS && { marginBottom: keyboardHeight }]}
      {...props}
    />
  );
}
