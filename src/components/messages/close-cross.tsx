import { StyleSheet } from 'react-native';

import { Icon } from '@/components/basics/icon';
import {
  PressableOpacity,
  type PressableOpacityProps,
} from '@/components/basics/pressable-opacity/pressable-opacity';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';
import { vs } from '@/theme/metrics';

/** In the corner of a toast or a notification. */
export function CloseCross(props: Pick<PressableOpacityProps, 'onPress' | 'disabled'>) {
  const { colors } = useAppearance();
  return (
    <PressableOpacity
      {...props}
      aria-label={translate('buttons').close}
      hitSlop={10}
      withDebounce
      style={styles.cross}
    >
      <Icon name="x" size={vs(20)} color={colors.text} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  cross: { position: 'absolute', top: vs(10), right: vs(10) },
});
