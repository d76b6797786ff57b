/*
 * Shows a dialog with a code field, a line for the error and a checkbox for remembering the code.
 * It is fully controlled: the typed code, the error flag and the checkbox all live with the
 * caller, and each action goes back through a callback. The code is neither checked nor kept here,
 * so a caller has to set `wrongTextShown` after a refused code and clear it again.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { ModalCheckbox } from '@/components/controls/checkbox/modal-checkbox';
import { CodeInput } from '@/components/controls/code-input';
import { KEEPS_FOCUS } from '@/components/forms/form/reg-input';
import { CustomModal } from '@/components/sheets/bottom-modals/custom-modal';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface LockModalProps {
  isOpen: boolean;
  onClose: () => void;
  inputValue: string;
  /**
   * The caller must hand the new code back as `inputValue`, or the field doesn't follow the
   * typing.
   */
  onInputValueChange: (code: string) => void;
  /** Called once all digits are entered. */
  onInputFulFill: (code: string) => void;
  /**
   * Marks the field and fills the error line together.
   */
  wrongTextShown: boolean;
  rememberCode: boolean;
  /**
   * Gets no value: the caller flips its own `rememberCode`.
   */
  toggleRememberCode: () => void;
}

/** Dialog for the code of a locked display. */
export function LockModal({
  isOpen,
  onClose,
  inputValue,
  onInputValueChange,
  onInputFulFill,
  wrongTextShown,
  rememberCode,
  toggleRememberCode,
}: LockModalProps) {
  const [styles] = useStyles(createStyles);
  const texts = translate('screens.remote.lockCodeModal');

  // The error line is rendered even when it is empty. Its `alert` role then sits in place before
  // the text arrives, which lets screen readers announce the change.
  return (
    <CustomModal
      isOpen={isOpen}
      onClose={onClose}
      title={texts.title}
      applyText={translate('buttons').cancel}
    >
      <View style={styles.content}>
        <Text style={styles.description}>{texts.description}</Text>
        <CodeInput
          value={inputValue}
          onChange={onInputValueChange}
          onFulfill={onInputFulFill}
          label={texts.title}
          isWrong={wrongTextShown}
        />
        <Text role="alert" style={styles.wrong}>
          {wrongTextShown ? texts.wrongCode : ''}
        </Text>
        <View {...KEEPS_FOCUS}>
          <ModalCheckbox selected={rememberCode} onPress={toggleRememberCode} text={texts.dontAsk} />
        </View>
      </View>
    </CustomModal>
  );
}

/**
 * `minHeight` equals `lineHeight`, so the empty error line takes as much room as one line of text
 * and the dialog doesn't jump when the message appears.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    content: { paddingVertical: 14 },
    description: {
      marginBottom: 20,
      fontFamily: FONTS.book,
      fontSize: 16,
      textAlign: 'center',
      color: colors.text,
    },
    wrong: {
      minHeight: 20,
      marginTop: 10,
      fontFamily: FONTS.book,
      fontSize: 14,
      lineHeight: 20,
      textAlign: 'center',
      color: isDarkTheme ? colors.lightRed : colors.labels.red,
    },
  });
