/*
 * Draws the heading row above the list: a title, the player's location and name from its settings,
 * and a button for all channels. Whether the channels are expanded is the owner's state; the
 * button shows it and reports the wanted change through `onExpand`.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { selectPlayerSettings } from '@/store/display-settings-selectors';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface RemoteListHeaderProps {
  /** All channels were expanded with the button. */
  isExpanded: boolean;
  /**
   * Gets the wanted state, the opposite of `isExpanded`. The button doesn't change until the owner
   * passes the new value back.
   */
  onExpand: (isExpanded: boolean) => void;
}

/** Name of the player, and the button that expands or collapses all channels. */
export function RemoteListHeader({ isExpanded, onExpand }: RemoteListHeaderProps) {
  const [styles, accentColor] = useStyles(createStyles);
  // Without settings both are undefined and the line stays empty. Missing parts are dropped before
  // joining, so no stray space is left: 'Hall' and 'Left' give 'Hall Left', a name alone gives
  // just 'Left'.
  const { name, location } = useAppSelector((state) => selectPlayerSettings(state)?.Info) ?? {};
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {translate('screens.remote').remoteControl}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {[location, name].filter(Boolean).join(' ')}
        </Text>
      </View>
      <PressableOpacity
        aria-label={translate('controls').expandChannels}
        aria-pressed={isExpanded}
        onPress={() => onExpand(!isExpanded)}
        style={[styles.button, !isExpanded && styles.highlighted]}
      >
        <Icon name="9-dots" size={20} color={accentColor} />
      </PressableOpacity>
    </View>
  );
}

/**
 * `highlighted` follows `button` in the style array and replaces its thin border; it applies while
 * the channels are not all expanded.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 70,
      paddingHorizontal: 14,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
    },
    texts: { flex: 1 },
    title: { fontFamily: FONTS.bold, fontSize: 26, color: colors.title },
    name: { fontFamily: FONTS.book, fontSize: 15, color: colors.text },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 44,
      height: 44,
      borderRadius: 22,
      borderWidth: 0.5,
      borderColor: colors.separatorColor,
    },
    highlighted: { borderWidth: 2, borderColor: colors.accentColor },
  });
