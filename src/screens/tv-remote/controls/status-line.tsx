/*
 * Tells why the TV can't be steered and offers to load its status again. The text depends on the
 * connection first and on the queue second, while the button runs the load it was given and turns
 * its icon meanwhile.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { useOfflineText } from '../platform-texts';
import { TurningIcon } from '../turning-icon';

interface StatusLineProps {
  isOnline: boolean;
  /**
   * Matters only while online; an offline TV gets the offline text whatever the queue holds.
   */
  isQueueEmpty: boolean;
  load: () => Promise<void>;
}

/** Why the TV can't be steered. */
export function StatusLine({ isOnline, isQueueEmpty, load }: StatusLineProps) {
  const [styles, , colors] = useStyles(createStyles);
  const offlineText = useOfflineText();
  // Stands for the animation alone, not for whether a load is running: a load started elsewhere
  // doesn't turn the icon.
  const [isTurning, setIsTurning] = useState(false);
  const onlineText = isQueueEmpty
    ? translate('appleTVRemote').emptyQueue
    : translate('titles').somethingWentWrong;

  // Each press acts on the value of its own render: the first sees false, starts the icon and
  // loads, a second during the load sees true and just stops it.
  const refresh = async () => {
    setIsTurning(!isTurning);
    // Only stops the animation; the running load continues.
    if (isTurning) return;
    await load();
    setIsTurning(false);
  };

  return (
    <View style={styles.line}>
      <Icon name="alert-triangle" size={vs(22)} color={colors.icon} />
      <Text role="status" style={styles.text}>
        {isOnline ? onlineText : offlineText}
      </Text>
      <PressableOpacity
        aria-label={translate('buttons').checkConnectivity}
        aria-busy={isTurning}
        hitSlop={10}
        onPress={() => void refresh()}
      >
        <TurningIcon isTurning={isTurning} />
      </PressableOpacity>
    </View>
  );
}

/**
 * A minimum height instead of a fixed one lets long texts wrap. It equals the height of the line
 * with the playing work, so swapping the two moves little.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(12),
      minHeight: vs(64),
      marginTop: vs(6),
      paddingVertical: vs(10),
      paddingHorizontal: hs(20),
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
    },
    text: { flex: 1, fontFamily: FONTS.medium, fontSize: vs(14), color: colors.text },
  });
