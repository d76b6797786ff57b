/*
 * Shows a row with a help icon and a text, and opens a modal with banners when pressed. The button
 * holds the open state itself, so a screen can place it without passing any props.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { BannersModal } from '@/components/pages/banners-modal';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

/** Leads to the guides to playing art on a TV. */
export function GetStartedButton() {
  const [styles, accentColor] = useStyles(createStyles);
  // The modal stays rendered beside the row and is only told whether it is open, so closing it
  // just sets this back to false.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PressableOpacity onPress={() => setIsOpen(true)} style={styles.row}>
        <Icon name="help" size={vs(24)} color={accentColor} />
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
          {translate('appleTVRemote').learnAboutPlaying}
        </Text>
      </PressableOpacity>
      <BannersModal isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

/**
 * The text may shrink within the row, which together with adjustsFontSizeToFit keeps a long
 * translation on one line beside the icon.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: hs(10),
      padding: hs(20),
    },
    text: { flexShrink: 1, fontFamily: FONTS.medium, fontSize: vs(16), color: colors.accentColor },
  });
