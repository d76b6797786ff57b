/*
 * Draws the bar of a content page in one of two forms, chosen by the closeButton param: a cross at
 * the right, or a chevron with the opener's name at the left. Both call leave from useWayBack,
 * which goes back first and then runs the page's onBackPress. A flag in the store removes the
 * whole bar.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useCross } from '@/hooks/use-cross';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { useWayBack } from './use-way-back';

/** Without the safe area above it. */
export const CONTENT_PAGE_HEADER_HEIGHT = 45;

/** The header of artworks, artcasts and catalogues. The in-app player covers it in full screen. */
export function ContentPageHeader() {
  const [styles, accentColor] = useStyles(createStyles);
  const { top } = useSafeAreaInsets();
  const { from, closeButton, leave } = useWayBack();
  // The condition is passed as an argument because a hook must not be called conditionally; an
  // undefined param counts as false.
  useCross(leave, closeButton ?? false);
  const isFullScreenPlayer = useAppSelector((state) => state.videoPlayer.miniPlayerFullscreen);
  // Stands after the hooks so that their order stays the same when the flag changes. Null drops
  // the padding for the inset along with the row.
  if (isFullScreenPlayer) return null;

  return (
    <View style={[styles.container, { paddingTop: top }]}>
      <View style={styles.row}>
        {closeButton ? (
          <PressableOpacity
            aria-label={translate('buttons.close')}
            hitSlop={10}
            onPress={leave}
            style={styles.close}
          >
            <Icon name="x" size={26} color={accentColor} />
          </PressableOpacity>
        ) : (
          <PressableOpacity aria-label={translate('buttons.back')} onPress={leave} style={styles.back}>
            <Icon name="chevron-left" size={25} color={accentColor} style={styles.chevron} />
            <Text numberOfLines={1} style={styles.from}>
              {from || translate('buttons.back')}
            </Text>
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

/**
 * The row and the back button share the exported height. The whole header is that plus the top
 * inset: with an inset of 47, 45 + 47 = 92.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    container: { paddingHorizontal: 20, backgroundColor: colors.background },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: CONTENT_PAGE_HEADER_HEIGHT,
    },
    back: { flexDirection: 'row', alignItems: 'center', height: CONTENT_PAGE_HEADER_HEIGHT, marginRight: 20 },
    chevron: { marginLeft: -8 },
    from: { fontFamily: FONTS.medium, fontSize: 15, color: colors.accentColor },
    close: { position: 'absolute', right: 0 },
  });
