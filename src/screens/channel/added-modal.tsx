import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { CustomModal } from '@/components/sheets/bottom-modals/custom-modal';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface AddedModalProps {
  isOpen: boolean;
  onClose: () => void;
  catalogName: string;
}

/** Confirms that a catalogue was added, and explains what it is good for. */
export function AddedModal({ isOpen, onClose, catalogName }: AddedModalProps) {
  const [styles] = useStyles(createStyles);
  const { congrats, gotIt, congratsCatalogAddStart, congratsCatalogAddEnd } = translate('modal');
  return (
    <CustomModal isOpen={isOpen} onClose={onClose} title={congrats} applyText={gotIt}>
      <Text style={styles.text}>
        {congratsCatalogAddStart}
        <Text style={styles.name}>{catalogName}</Text>
        {congratsCatalogAddEnd}
      </Text>
    </CustomModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    text: {
      marginVertical: 24,
      fontFamily: FONTS.medium,
      fontSize: 16,
      lineHeight: 22,
      textAlign: 'center',
      color: colors.text,
    },
    name: { fontFamily: FONTS.bold },
  });
