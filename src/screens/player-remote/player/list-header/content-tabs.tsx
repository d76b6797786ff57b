/*
 * Draws two tabs of equal width, of which only the second can be pressed. The first marks the list
 * that is already on screen, so it is a plain view; the second navigates to `ContentSettings` with
 * its content section forced open. Nothing is switched in place, which is why no selected tab is
 * kept in state.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Tabs: the player's queue, shown below, and a link to the choice of its content. */
export function RemoteTabsHeader() {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { queueTab, contentTab } = translate('screens.remote').tabs;
  return (
    <View style={styles.tabs}>
      <View style={[styles.tab, styles.current]}>
        <Icon name="queue" size={20} color={accentColor} />
        <Text style={[styles.text, styles.currentText]}>{queueTab}</Text>
      </View>
      <PressableOpacity
        onPress={() => NavigationService.navigate('ContentSettings', { forceOpenContentSection: true })}
        style={styles.tab}
      >
        <Icon name="plus-circle" size={20} color={colors.icon} />
        <Text style={styles.text}>{contentTab}</Text>
        <Icon name="chevron-right" size={18} color={colors.icon} />
      </PressableOpacity>
    </View>
  );
}

/**
 * `current` and `currentText` have to come after `tab` and `text` in the style arrays, because
 * later entries win: that is how bold and the accent colour replace the normal font and colour.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    tabs: { flexDirection: 'row', borderBottomWidth: 1, borderColor: colors.separator },
    tab: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      height: 50,
    },
    current: { borderBottomWidth: 2, borderColor: colors.accentColor },
    text: { fontFamily: FONTS.book, fontSize: 16, color: colors.text },
    currentText: { fontFamily: FONTS.bold, color: colors.accentColor },
  });
