import { ScrollView, type ScrollViewProps } from 'react-native';

import { KEYBOARD_DISMISS_MODE, showFocusedField } from '@/platform/keyboard';

/** A scroll view for fields: keeps the focused one in view. The page around it makes room for the keyboard. */
export function FieldsScroll(props: ScrollViewProps) {
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardDismissMode={KEYBOARD_DISMISS_MODE}
      keyboardShouldPersistTaps="handled"
      onLayout={() => showFocusedField()}
      {...props}
    />
  );
}
