import { ScrollView, StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { TurningIcon } from '../turning-icon';
import { useOfflineText } from '../platform-texts';

interface OfflineQueueProps {
  isRefreshing: boolean;
  onRefresh: () => void;
}

/** Replaces the queue while the TV is offline. */
export function OfflineQueue({ isRefreshing, onRefresh }: OfflineQueueProps) {
  const [styles] = useStyles(createStyles);
  const text = useOfflineText();
  return (
    <ScrollView
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
      contentContainerStyle={styles.content}
    >
      <Text style={styles.text}>{text}</Text>
      <PressableOpacity aria-busy={isRefreshing} onPress={onRefresh} style={styles.button}>
        <TurningIcon isTurning={isRefreshing} />
        <Text style={styles.buttonText}>{translate('buttons').checkConnectivity}</Text>
      </PressableOpacity>
    </ScrollView>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: vs(18), padding: 28 },
    text: { fontFamily: FONTS.book, fontSize: vs(17), textAlign: 'center', color: colors.text },
    button: { flexDirection: 'row', alignItems: 'center', gap: hs(8), padding: vs(10) },
    buttonText: { fontFamily: FONTS.bold, fontSize: vs(17), color: colors.accentColor },
  });
