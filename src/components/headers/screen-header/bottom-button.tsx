/*
 * Shows an icon and a text as one button, or nothing at all without a handler. While loading, a
 * spinner replaces the icon, the text is dimmed, and the button is disabled and marked as busy.
 * ScreenHeader extends these props and hands them on, so renaming one changes its interface too.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

export interface BottomButtonProps {
  onBottomButtunPress?: () => void;
  bottomButtonIcon?: IconName;
  bottomButtonText?: string;
  /**
   * Presses are off in the meantime, so the handler isn't called again.
   */
  bottomButtonLoading?: boolean;
}

/** An action for the whole list, beside its item count. */
export function BottomButton({
  onBottomButtunPress,
  bottomButtonIcon = 'play',
  bottomButtonText,
  bottomButtonLoading = false,
}: BottomButtonProps) {
  const [styles, accentColor] = useStyles(createStyles);
  // Comes after useStyles, because hooks must run on every render.
  if (!onBottomButtunPress) return null;
  return (
    <PressableOpacity
      disabled={bottomButtonLoading}
      aria-busy={bottomButtonLoading}
      hitSlop={8}
      onPress={onBottomButtunPress}
      style={styles.button}
    >
      {bottomButtonLoading ? (
        <View style={styles.loader}>
          <Loader size={vs(40)} />
        </View>
      ) : (
        <Icon name={bottomButtonIcon} size={vs(22)} color={accentColor} />
      )}
      <Text style={[styles.text, bottomButtonLoading && styles.waiting]}>{bottomButtonText}</Text>
    </PressableOpacity>
  );
}

/**
 * The spinner's box is as high as the icon, vs(22), although the spinner itself is given vs(40),
 * so switching between them doesn't change the height of the line.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    loader: { width: hs(30), height: vs(22) },
    text: { fontFamily: FONTS.bold, fontSize: vs(14), color: colors.accentColor },
    waiting: { opacity: 0.5 },
  });
