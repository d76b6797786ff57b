import { type ReactNode, useEffect } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface HeldFieldsProps {
  isSaving: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Blocks input while the form is being saved: such edits would be lost. */
export function HeldFields({ isSaving, style, children }: HeldFieldsProps) {
  useEffect(() => {
    if (isSaving) Keyboard.dismiss();
  }, [isSaving]);
  return (
    <View inert={isSaving} aria-hidden={isSaving} style={[style, isSaving && styles.saving]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ saving: { pointerEvents: 'none' } });
