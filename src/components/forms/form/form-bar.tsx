import { StyleSheet } from 'react-native';

import { ActionButton } from '@/components/controls/action-button';

import { useFormEdge } from './use-form-edge';

interface FormBarProps {
  text: string;
  onPress: () => void;
  loading?: boolean;
  /** When false, the button is disabled. */
  isActive?: boolean;
  show?: boolean;
}

const HEIGHT = 56;

/** The button at the bottom of a form, for its `footer`. */
export function FormBar(props: FormBarProps) {
  const { inset, floats } = useFormEdge();
  return (
    <ActionButton
      {...props}
      containerStyles={[styles.bar, { height: HEIGHT + inset, paddingBottom: inset, marginBottom: floats }]}
      textStyles={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  bar: { position: 'relative', paddingVertical: 0 },
  text: { fontSize: 22 },
});
