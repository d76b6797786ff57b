/*
 * Draws the top bar of the play-on screen: a one-line title and a close button. The title depends
 * on the route's `action`, and closing is left to the parent's `onClose`, which both the button
 * and `useCross` receive.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useCross } from '@/hooks/use-cross';
import { PLAY_ON_ACTIONS } from '@/models/play-on-contexts';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

export function PlayOnHeader({ onClose }: { onClose: () => void }) {
  // The second value, the accent colour, is skipped, as the icon uses the neutral icon colour.
  const [styles, , colors] = useStyles(createStyles);
  const { top } = useSafeAreaInsets();
  const { action } = useParams('PlayOn');
  const { addToQueue, playOn } = translate('titles');
  useCross(onClose);
  // The safe area inset is added to the padding, so with an inset of 47 the content starts at 61,
  // and without one at 14.
  return (
    <View style={[styles.header, { paddingTop: top + 14 }]}>
      <Text role="heading" aria-level={1} style={styles.title} numberOfLines={1}>
        {action === PLAY_ON_ACTIONS.ADD_TO_QUEUE ? addToQueue : playOn}
      </Text>
      <PressableOpacity aria-label={translate('buttons').close} hitSlop={10} onPress={onClose}>
        <Icon name="x" size={26} color={colors.icon} />
      </PressableOpacity>
    </View>
  );
}

/**
 * The title takes all free width, which pushes the close button to the right edge and cuts a long
 * title short.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, paddingBottom: 10 },
    title: { flex: 1, fontFamily: FONTS.bold, fontSize: 24, color: colors.title },
  });
