/*
 * Puts a `CodeInput` with a title and a short description into a modal. It holds no state of its
 * own: the digits typed so far, the open state and what happens with a finished code all belong to
 * the parent.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { CodeInput } from '@/components/controls/code-input';
import { CustomModal } from '@/components/sheets/bottom-modals/custom-modal';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface CodePasswordModalProps {
  isOpen: boolean;
  /**
   * Handed to the modal alone. Finishing the code doesn't call it, so a parent that wants the
   * dialog gone after `onFulfill` has to set `isOpen` to false itself.
   */
  onClose: () => void;
  /**
   * The parent must store what `onChange` reports and pass it back here.
   */
  code: string;
  onChange: (code: string) => void;
  /** Called once all digits are entered. */
  onFulfill: (code: string) => void;
}

/** Dialog for a new access code of a display. */
export function CodePasswordModal({ isOpen, onClose, code, onChange, onFulfill }: CodePasswordModalProps) {
  const [styles] = useStyles(createStyles);
  const { codePasswordTitle, codePasswordDescription } = translate('alerts');
  return (
    <CustomModal
      isOpen={isOpen}
      onClose={onClose}
      title={codePasswordTitle}
      applyText={translate('buttons').close}
      disabledScroll
    >
      <View style={styles.content}>
        <Text style={styles.text}>{codePasswordDescription}</Text>
        <CodeInput value={code} onChange={onChange} onFulfill={onFulfill} label={codePasswordTitle} />
      </View>
    </CustomModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    content: { gap: 20, paddingVertical: 20 },
    text: { fontFamily: FONTS.book, fontSize: 16, textAlign: 'center', color: colors.text },
  });
