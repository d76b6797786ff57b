/*
 * Draws the row that names the channel of a preset and opens or closes the list of channels. It
 * holds no state: whether the list is open comes from the parent, and both the row and the close
 * button report back through setIsOpen. The apply handler is empty because this row has no choice
 * of its own to apply.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RemoteCloseApplyButton } from '@/components/displays/remote-close-apply-button';
import type { ContentFolder } from '@/models/display';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface ChannelsHeaderProps {
  /** Null: none chosen. Undefined: the display no longer plays the chosen one. */
  selected: ContentFolder | null | undefined;
  isOpen: boolean;
  /**
   * Gets the wanted state, not a toggle: the row passes the opposite of isOpen.
   */
  setIsOpen: (isOpen: boolean) => void;
}

/** The channel of a preset. A press opens the list to choose from. */
export function ChannelsHeader({ selected, isOpen, setIsOpen }: ChannelsHeaderProps) {
  const [styles, , colors] = useStyles(createStyles);
  // The two empty cases differ: null gives the prompt, while undefined leaves the visible text
  // blank. The accessible label falls back to the prompt in both, so the button is never without a
  // name for screen readers.
  const text = selected === null ? 'Select Channel' : selected?.name;
  return (
    <View style={styles.row}>
      <PressableOpacity
        aria-expanded={isOpen}
        aria-label={text ?? 'Select Channel'}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.button}
      >
        <Text numberOfLines={1} ellipsizeMode="middle" style={styles.text}>
          {text}
        </Text>
        {!isOpen && (
          <View style={styles.circle}>
            <Icon name="chevron-down" size={22} color={colors.icon} />
          </View>
        )}
      </PressableOpacity>
      {isOpen && <RemoteCloseApplyButton setExpand={setIsOpen} onApply={() => {}} />}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingHorizontal: 20 },
    button: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44 },
    text: { flex: 1, fontFamily: FONTS.medium, fontSize: 17, color: colors.title },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 32,
      height: 32,
      borderRadius: 16,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorColor,
    },
  });
