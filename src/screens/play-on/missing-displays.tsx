/*
 * Fills the place of the display list with a loader, or with the reason of the failure and a
 * button to try again. The parent decides which through `isLoading`, and its `onRetry` serves both
 * the button and the `useFailedLoad` hook.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useFailedLoad } from '@/hooks/use-failed-load';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface MissingDisplaysProps {
  /**
   * False is taken as failure, so the parent should render this only while it has no list.
   */
  isLoading: boolean;
  onRetry: () => void;
}

/** Shown instead of the displays while they load, or if that fails. The rest of the screen works without them. */
export function MissingDisplays({ isLoading, onRetry }: MissingDisplaysProps) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.place}>{isLoading ? <Loader size="small" /> : <Failure onRetry={onRetry} />}</View>
  );
}

/**
 * A component of its own, so that `useFailedLoad` is mounted only while the failure is shown.
 * Called in `MissingDisplays`, the hook would also run during loading.
 */
function Failure({ onRetry }: Pick<MissingDisplaysProps, 'onRetry'>) {
  const [styles] = useStyles(createStyles);
  const reason = useFailedLoad(onRetry);
  return (
    <>
      <Text style={styles.text}>{reason}</Text>
      <PressableOpacity hitSlop={10} onPress={onRetry}>
        <Text style={[styles.text, styles.retry]}>{translate('buttons').tryAgain}</Text>
      </PressableOpacity>
    </>
  );
}

/**
 * The minimum height of 120 keeps the place from shrinking when the small loader and the failure
 * text replace each other.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    place: { alignItems: 'center', justifyContent: 'center', gap: 10, minHeight: 120 },
    text: { fontFamily: FONTS.book, fontSize: 16, textAlign: 'center', color: colors.text },
    retry: { fontFamily: FONTS.bold, color: colors.accentColor },
  });
