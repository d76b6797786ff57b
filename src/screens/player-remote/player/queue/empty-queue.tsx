/*
 * Chooses what stands in place of the channels: a note for an empty list, a failure with a retry
 * button once the player is silent, or else a loader. The order of the checks counts, as a
 * reported empty list wins over silence.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Text } from '@/components/basics/text/text';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface EmptyQueueProps {
  /** The player reported an empty list. */
  isEmpty: boolean;
  /** The player reported no list, and polling has stopped. */
  isSilent: boolean;
  /**
   * Only adds the pairing text below the loader; the other two states ignore it.
   */
  isJustPaired: boolean;
  onRetry: () => void;
}

/** Shown instead of the channels. */
export function EmptyQueue({ isEmpty, isSilent, isJustPaired, onRetry }: EmptyQueueProps) {
  const [styles] = useStyles(createStyles);
  const { pairingYourDisplay, statuses } = translate('screens.remote');
  // From stage 4 on, the failure says that there is no communication. Below that, no text is
  // passed and the wording is left to ScreenLoadFailure.
  const isInTouch = useAppSelector(({ remote }) => remote.connectionStage < 4);
  if (isEmpty) return <Text style={[styles.place, styles.text]}>{translate('placeholders').queueEmpty}</Text>;
  if (isSilent) {
    return (
      <View style={styles.place}>
        <ScreenLoadFailure
          isPartOfScreen
          text={isInTouch ? undefined : statuses.noCommunication}
          onRetry={onRetry}
        />
      </View>
    );
  }
  return (
    <View style={styles.place}>
      <Loader type="inline" />
      {isJustPaired && <Text style={styles.text}>{pairingYourDisplay}</Text>}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    place: { paddingTop: 50 },
    text: { fontFamily: FONTS.medium, fontSize: 18, textAlign: 'center', color: colors.text },
  });
