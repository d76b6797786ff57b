/*
 * Shows a line of two swipeable pages: the state of the connection and the storage of the player.
 * The state comes from the store as a stage number, which selects icon, text and details. Pressing
 * refresh calls `onRefresh` and covers the real stage with the search message until
 * `last_accessed` changes or `LOOKING` has passed.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { Pager } from '@/components/lists/pager/pager';
import { getStorageText } from '@/models/storage-size';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getLastSeenText } from '@/view-models/last-seen';

/** In ms: hides the search message if there is no new report by then. */
const LOOKING = 5000;

/** Connection quality of the player and, on a second page, how much it holds. */
export function RemoteConnectivityStatus({ onRefresh }: { onRefresh: () => void }) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const status = useAppSelector(({ remote }) => remote.status);
  const stage = useAppSelector(({ remote }) => remote.connectionStage);
  const [page, setPage] = useState(0);
  // A report after the press ends the search.
  const [lookedAt, setLookedAt] = useState<typeof status.last_accessed | null>(null);
  // Null means that no search is on, so a press made while `last_accessed` is still undefined
  // counts as well. Dates are compared by identity: a new Date object ends the search even if it
  // holds the same time.
  const isLooking = lookedAt !== null && lookedAt === status.last_accessed;
  // Depends on `isLooking` alone, so a second press during a search doesn't extend it: the 5
  // seconds run from the first. A report that ends the search early clears the timer through the
  // cleanup.
  useEffect(() => {
    if (!isLooking) return;
    const timer = setTimeout(() => setLookedAt(null), LOOKING);
    return () => clearTimeout(timer);
  }, [isLooking]);

  const texts = translate('screens.remote.statuses');
  // Stage 0 has the turning icon and no last-seen text, so a search looks the same as syncing,
  // whatever the real stage is.
  const shownStage = isLooking ? 0 : stage;
  // Indexed by stage, so the order matters. Stages 2 and 3 share a text but not an icon: 2 still
  // has the green dot, 3 has the warning triangle like 4.
  const words = [texts.syncing, texts.connected, texts.connecting, texts.connecting, texts.noCommunication];
  const refresh = () => {
    // Must note the report known at the time of the press, as the search ends by comparison with
    // it.
    setLookedAt(status.last_accessed);
    onRefresh();
  };

  return (
    <Pager
      page={page}
      onPageChange={setPage}
      style={styles.line}
      renderPages={({ width }) => [
        <View key="state" style={[styles.page, { width }]}>
          {shownStage === 0 && (
            <Animated.View style={motion.turn}>
              <Icon name="refresh" size={14} color={accentColor} />
            </Animated.View>
          )}
          {(shownStage === 1 || shownStage === 2) && <View style={styles.dot} />}
          {shownStage > 2 && <Icon name="alert-triangle" size={16} color={colors.orange} />}
          <Text aria-live="polite" style={styles.state}>
            {words[shownStage]}
          </Text>
          <Text numberOfLines={1} style={styles.details}>
            {shownStage > 0 && status.last_accessed instanceof Date && getLastSeenText(status.last_accessed)}
          </Text>
          <PressableOpacity aria-label={translate('controls').refresh} hitSlop={10} onPress={refresh}>
            <Icon name="refresh" size={20} color={shownStage === 1 ? colors.softGrey : accentColor} />
          </PressableOpacity>
        </View>,
        <View key="storage" style={[styles.page, { width }]}>
          <Icon name="storage" size={16} color={colors.icon} />
          <Text style={styles.state}>{texts.storage}</Text>
          <Text numberOfLines={1} style={styles.details}>
            {getStorageText(status.current_status)}
          </Text>
        </View>,
      ]}
    />
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    line: { flexGrow: 0, height: 40 },
    page: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 40, paddingHorizontal: 14 },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.green },
    state: { fontFamily: FONTS.medium, fontSize: 14, color: colors.text },
    details: { flex: 1, fontFamily: FONTS.bookItalic, fontSize: 12, color: colors.dark },
  });

/**
 * 1440 degrees in 5 seconds are four full turns, 1.25 seconds each. Whole turns at linear speed
 * let the animation repeat without a visible jump.
 */
const motion = css.create({
  turn: {
    animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '1440deg' }] } },
    animationDuration: '5000ms',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
});
