/*
 * Fills a bottom modal with one translated sentence and a close button. The parent owns `isOpen`;
 * the modal reports back through `onClose`, and nothing is kept here.
 */
import { StyleSheet } from 'react-native';

import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { AdaptedModal } from '../bottom-modals/adapted-modal';
import { Text } from '../text/text';

interface NotSupportedYetModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Stands where a modal isn't built yet. */
export function NotSupportedYetModal({ isOpen, onClose }: NotSupportedYetModalProps) {
  const [styles] = useStyles(createStyles);
  // One string serves twice, as the modal's label and as its visible text, so the two can't
  // differ.
  const text = translate('alerts').notSupportedYet;
  return (
    <AdaptedModal isOpen={isOpen} onClose={onClose} label={text} applyText={translate('buttons').close}>
      <Text style={styles.text}>{text}</Text>
    </AdaptedModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    text: {
      marginVertical: 20,
      fontFamily: 'CentraNo2-Medium',
      fontSize: 16,
      textAlign: 'center',
      color: colors.text,
    },
  });
