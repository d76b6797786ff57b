/*
 * Shows a tile with a plus-display icon and, next to it, a title and subtitle that fold away when
 * the row is narrow. Pressing a narrow row just widens it; pressing a full one opens the
 * 'AddDisplay' page. The form belongs to `row`, so this component keeps no state and simply
 * follows it.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';

import { type Row, RowFrame } from './row-frame';
import { THUMBNAIL } from './thumbnail';

/** For people without displays. */
export function AddDisplayButton({ row }: { row: Row }) {
  const [styles, , colors] = useStyles(createStyles);
  // Any form other than 'full' counts as folded.
  const isOpen = row.form === 'full';
  const { addDisplay } = translate('buttons');

  const press = () => {
    if (isOpen) NavigationService.navigate('AddDisplay');
    else row.change('full');
  };

  // The label sits on the button itself, so its name stays the same while the texts are folded to
  // zero width.
  return (
    <RowFrame>
      <PressableOpacity aria-label={addDisplay} activeOpacity={0.7} onPress={press} style={styles.button}>
        <View style={styles.tile}>
          <Icon name="add-new-display" size={31} color={colors.whiteText} />
        </View>
        <Animated.View style={[motion.folding, isOpen ? styles.open : styles.closed]}>
          <Text numberOfLines={1} style={styles.title}>
            {addDisplay}
          </Text>
          <Text numberOfLines={1} style={styles.subtitle}>
            {translate('subtitles').nothingToPlay}
          </Text>
        </Animated.View>
      </PressableOpacity>
    </RowFrame>
  );
}

/**
 * Lists the two properties in which `open` and `closed` differ, so a change of form moves the
 * width between 0 and 120 and the opacity between 0 and 1. A further property added to those
 * styles would jump unless it is listed here too.
 */
const motion = css.create({
  folding: { transitionProperty: ['width', 'opacity'], transitionDuration: '300ms' },
});

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
    tile: { ...THUMBNAIL, backgroundColor: colors.accentColor },
    open: { width: 120, opacity: 1 },
    closed: { width: 0, opacity: 0 },
    title: { marginLeft: 6, fontFamily: FONTS.medium, fontSize: vs(14), color: colors.title },
    subtitle: {
      marginTop: 3,
      marginLeft: 6,
      fontFamily: FONTS.book,
      fontSize: vs(12),
      color: colors.text,
    },
  });
