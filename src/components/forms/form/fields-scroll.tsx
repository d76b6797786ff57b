import { ScrollView, type ScrollViewProps } from 'react-native';

import { KEYBOARD_DISMISS_MODE, useKeyboardHeight } from '@/platform/keyboard';
import { isIOS } from '@/theme/metrics';

/** A scroll view for fields: keeps the focused one above the keyboard. */
export function FieldsScroll({ style, ...props }: ScrollViewProps) {
  const keyboardHeight = useKeyboardHeight();
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardDismissMode={KEYBOARD_DISMISS_MODE}
      keyboardShouldPersistTaps="handled"
      // iOS adjusts the insets by itself; elsewhere the margin makes room for the keyboard.
      style={[style, !isIOS && { marginBottom: keyboardHeight }]}
      {...props}
    />
  );
}
