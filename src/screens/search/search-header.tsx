import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, MAIN_HEADER_HEIGHT } from '@/theme/metrics';

import { SearchModal } from './dialog/search-modal';
import { useSearchDialog } from './use-search-dialog';

const FIELD_HEIGHT = 40;
const FIELD_MARGIN = 10;

export const HEADER_HEIGHT = MAIN_HEADER_HEIGHT + FIELD_HEIGHT + 2 * FIELD_MARGIN;

/** The top of the Search tab. Its field is a button: the dialog that it opens has the real one. */
export function SearchHeader() {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const dialog = useSearchDialog();
  const { searchTitle, searchPlaceholder } = translate('screens').search;
  const openCollect = () => NavigationService.navigate('Collect', { from: translate('from').search });

  return (
    <View style={styles.header}>
      <View style={styles.bar}>
        <ScreenTitle numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
          {searchTitle}
        </ScreenTitle>
        <PressableOpacity aria-label={translate('from').collect} hitSlop={10} onPress={openCollect}>
          <Icon name="tag" size={28} color={accentColor} />
        </PressableOpacity>
        <PressableOpacity
          aria-label={translate('buttons').settings}
          hitSlop={10}
          onPress={() => NavigationService.navigate('Settings')}
        >
          <Icon name="menu" size={28} color={accentColor} />
        </PressableOpacity>
      </View>
      <PressableOpacity onPress={dialog.open} style={styles.field}>
        <Icon name="search" size={20} color={colors.icon} />
        <Text style={styles.placeholder} numberOfLines={1}>
          {searchPlaceholder}
        </Text>
      </PressableOpacity>
      <SearchModal isOpen={dialog.isOpen} onClose={dialog.close} onLeave={dialog.leave} />
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: { height: HEADER_HEIGHT, paddingHorizontal: hs(20), backgroundColor: colors.background },
    bar: { flexDirection: 'row', alignItems: 'center', gap: hs(30), height: MAIN_HEADER_HEIGHT },
    title: { flex: 1, fontFamily: FONTS.bold, fontSize: 30, letterSpacing: -0.75, color: colors.title },
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      height: FIELD_HEIGHT,
      marginVertical: FIELD_MARGIN,
      paddingHorizontal: 12,
      borderRadius: 10,
      backgroundColor: colors.searchInputBackground,
    },
    placeholder: { flex: 1, fontFamily: FONTS.medium, fontSize: 16, color: colors.inputPlaceholder },
  });
