/*
 * Lays out a sample of the displays screen: a header that stays in place, and below it a scrolling
 * column with the groups, one display card and a button for adding a display. The card is filled
 * from fixed sample data, not from the store. Both the header and the column lead to the same
 * pairing route, and the header has a second link to the remote.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { RemoteDisplayCard } from './remote-display-card';
import { RemoteDisplaysGroups } from './remote-displays-groups';
import { SAMPLE } from './sample';

/**
 * Shared by the plus link in the header and the button below the card, so both open the same
 * route.
 */
const addDisplay = () => NavigationService.navigate('AddDisplay');

/** Sample screen that nothing opens: shows what displays and groups look like, with links to pairing and the remote. */
export function Displays() {
  // Screen and header each call the hook with the same createStyles, so one sheet serves both and
  // a change of theme colours has a single place to go.
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.screen}>
      <Header />
      <ScrollView contentContainerStyle={styles.content}>
        <RemoteDisplaysGroups />
        <RemoteDisplayCard online name={SAMPLE.name} location={SAMPLE.location} />
        <PressableOpacity onPress={addDisplay} style={styles.add}>
          <Text style={styles.addText}>{translate('screens.remote').addNewDisplay}</Text>
        </PressableOpacity>
      </ScrollView>
    </View>
  );
}

/**
 * Sits outside the scroll view and pads itself below the status bar.
 */
function Header() {
  const [styles, accentColor] = useStyles(createStyles);
  // The top inset is 0 where nothing covers the screen's upper edge, and the padding then falls
  // back to 10. An inset of 47 is used as it is.
  const { top } = useSafeAreaInsets();
  const texts = translate('screens.remote');
  return (
    <View style={[styles.header, { paddingTop: top || 10 }]}>
      <PressableOpacity hitSlop={10} onPress={addDisplay} style={styles.link}>
        <Icon name="plus" size={20} color={accentColor} />
        <Text style={styles.linkText}>{texts.addNew}</Text>
      </PressableOpacity>
      <ScreenTitle style={styles.title}>{texts.myDisplays}</ScreenTitle>
      <PressableOpacity
        hitSlop={10}
        onPress={() => NavigationService.navigate('Remote')}
        style={[styles.link, styles.right]}
      >
        <Text style={styles.linkText}>{texts.remote}</Text>
        <Icon name="chevron-right" size={20} color={accentColor} />
      </PressableOpacity>
    </View>
  );
}

/**
 * Both header links have flex 1 and so share the width beside the title equally. That keeps the
 * title in the middle even though the two labels differ in length; without it, the longer label
 * would push the title aside.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: 14,
      paddingBottom: 10,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
    },
    link: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
    right: { justifyContent: 'flex-end' },
    linkText: { fontFamily: FONTS.medium, fontSize: 15, color: colors.accentColor },
    title: { fontFamily: FONTS.bold, fontSize: 16, color: colors.title },
    content: { gap: 20, padding: 20 },
    add: { alignSelf: 'center', padding: 12 },
    addText: {
      fontFamily: FONTS.bold,
      fontSize: 14,
      textTransform: 'uppercase',
      color: colors.accentColor,
    },
  });
