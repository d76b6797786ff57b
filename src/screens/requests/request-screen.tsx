/*
 * Lays out a request form: a header, the given fields in a column, and a submit button in the
 * footer. It keeps no input itself; the caller decides when the button is active and what
 * submitting does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SubmitButton } from '@/components/controls/submit-button';
import { FormScreen } from '@/components/forms/form/form-screen';
import { useFormEdge } from '@/components/forms/form/use-form-edge';
import { Header } from '@/components/headers/header/header';

interface RequestScreenProps {
  title: string;
  /**
   * The forms pass leave from useRequest here, so that going back heeds unsent input.
   */
  onBackPress: () => void;
  /** Label of the button below the form. */
  submitText: string;
  onSubmit: () => void;
  isActive: boolean;
  /**
   * Marks the form as saving and the button as loading at the same time.
   */
  isSending: boolean;
  children: ReactNode;
}

/** A form of the profile whose button is always visible. */
export function RequestScreen({
  title,
  onBackPress,
  submitText,
  onSubmit,
  isActive,
  isSending,
  children,
}: RequestScreenProps) {
  // Both values add to the footer's own 20: an inset of 34 with floats of 0 gives 54 below the
  // button.
  const { inset, floats } = useFormEdge();
  return (
    <FormScreen
      header={<Header title={title} onBackPress={onBackPress} />}
      isSaving={isSending}
      footer={
        <View style={[styles.footer, { paddingBottom: inset + floats + 20 }]}>
          <SubmitButton title={submitText} onPress={onSubmit} isActive={isActive} loading={isSending} />
        </View>
      }
    >
      <View style={styles.fields}>{children}</View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 24, paddingTop: 15 },
  footer: { width: '100%', maxWidth: 500, alignSelf: 'center', paddingTop: 10, paddingHorizontal: 20 },
});
