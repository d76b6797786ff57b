import { Pressable, StyleSheet } from 'react-native';

import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

/** Covers works that can't be played while a TV follows its schedule; a press says why. */
export function LockLayer() {
  const { colors } = useAppearance();
  const reason = translate('alerts').cannotSwitchContent;
  return (
    <Pressable
      role="button"
      aria-label={reason}
      onPress={() => showShortToast(reason)}
      style={[StyleSheet.absoluteFill, { backgroundColor: colors.disabled }]}
    />
  );
}
