/*
 * Draws one row with the queue's title and count, a button for adding art and a button with three
 * dots. It keeps no state: the count comes in as a prop, and presses go out through the two
 * callbacks. The overlay is rendered last, so it is drawn on top wherever it overlaps the
 * controls.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { NoCommunicationOverlay } from './no-communication-overlay';

interface TabsProps {
  /**
   * Shown in brackets after the title, also when it is 0.
   */
  queueCounter: number;
  /**
   * Called from two places, the queue's title and the dots, so both open the same menu.
   */
  openActionsModal: () => void;
  openAddArtModal: () => void;
}

/** Bar between the controls and the queue. */
export function Tabs({ queueCounter, openActionsModal, openAddArtModal }: TabsProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { queueTab, contentTab } = translate('appleTVRemote').tabs;
  return (
    <View style={styles.row}>
      <PressableOpacity aria-haspopup="menu" onPress={openActionsModal} style={styles.queue}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.queueText}>
          {`${queueTab} (${queueCounter})`}
        </Text>
      </PressableOpacity>
      <PressableOpacity onPress={openAddArtModal} style={styles.add}>
        <Icon name="plus-circle" size={vs(20)} color={accentColor} />
        <Text numberOfLines={1} style={styles.addText}>
          {contentTab}
        </Text>
      </PressableOpacity>
      <PressableOpacity aria-label={translate('controls').more} hitSlop={10} onPress={openActionsModal}>
        <Icon name="more-horizontal" size={28} color={colors.icon} />
      </PressableOpacity>
      <NoCommunicationOverlay />
    </View>
  );
}

/**
 * `queue` may shrink and its text then gets smaller to stay on one line, so a long title or a high
 * count doesn't push the other controls out. `add` grows into the free width, which keeps the dots
 * at the right edge. With a height of 100%, both can be pressed over the full height of the bar.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(20),
      height: vs(48),
      paddingHorizontal: hs(20),
      borderTopWidth: StyleSheet.hairlineWidth,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
    },
    queue: { flexShrink: 1, justifyContent: 'center', height: '100%' },
    queueText: {
      fontFamily: FONTS.bold,
      fontSize: vs(16),
      textTransform: 'uppercase',
      color: colors.title,
    },
    add: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: hs(6), height: '100%' },
    addText: {
      fontFamily: FONTS.bold,
      fontSize: vs(16),
      textTransform: 'uppercase',
      color: colors.accentColor,
    },
  });
