/*
 * Tells that a feature isn't available yet, with an icon and a short text in a `CustomModal`. It
 * holds no state: the caller opens it and must set `isOpen` to false in `onClose`.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { CustomModal } from './custom-modal';

interface ComingSoonProps {
  isOpen: boolean;
  onClose: () => void;
}

export function ComingSoon({ isOpen, onClose }: ComingSoonProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const texts = translate('modal');
  // No `onApply` is given, so the button falls back to `onClose`, as does the back button. A tap
  // beside the window doesn't close it.
  return (
    <CustomModal
      isOpen={isOpen}
      onClose={onClose}
      title={texts.comingSoonTitle}
      applyText={texts.cancelButton}
    >
      <View style={styles.content}>
        <Icon name="Dribbble" size={60} color={accentColor} style={styles.icon} />
        <Text style={styles.text}>{texts.remoteComingSoonText}</Text>
      </View>
    </CustomModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    content: { alignItems: 'center', paddingBottom: 40 },
    icon: { marginVertical: 20 },
    text: {
      textAlign: 'center',
      fontFamily: FONTS.medium,
      fontSize: 16,
      lineHeight: 30,
      color: colors.text,
    },
  });
