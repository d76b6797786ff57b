import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { CustomModal } from '@/components/sheets/bottom-modals/custom-modal';
import { TextButton } from '@/components/sheets/bottom-modals/window-parts';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface RemovalQuestionProps {
  isOpen: boolean;
  onClose: () => void;
  onApply: () => void;
}

/** Asks before removing a saved artcast: displays then show it in a lower resolution and with a watermark. */
export function RemovalQuestion({ isOpen, onClose, onApply }: RemovalQuestionProps) {
  const [styles] = useStyles(createStyles);
  const { removeFromMyArea, unsubscribeFromArtcast, areYouSure } = translate('alerts');
  const { yes, no } = translate('buttons');
  return (
    <CustomModal isOpen={isOpen} onWayBack={onClose} title={removeFromMyArea}>
      <Text style={styles.text}>{unsubscribeFromArtcast}</Text>
      <Text style={[styles.text, styles.question]}>{areYouSure}</Text>
      <View style={styles.answers}>
        <TextButton text={yes} onPress={onApply} textStyle={styles.yes} />
        <TextButton text={no} onPress={onClose} textStyle={styles.no} />
      </View>
    </CustomModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    text: {
      marginTop: 20,
      paddingHorizontal: 24,
      fontFamily: FONTS.medium,
      fontSize: 16,
      textAlign: 'center',
      color: colors.text,
    },
    question: { fontFamily: FONTS.bold },
    answers: { flexDirection: 'row', marginTop: 10 },
    yes: { color: colors.text },
    no: { fontFamily: FONTS.bold },
  });
