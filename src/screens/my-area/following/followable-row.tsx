/*
 * Draws a row with a picture, a name, optional details and a mark, in one of two forms. Without a
 * follow prop the whole row, mark included, is a single button that toggles. With it the row and
 * the mark are two buttons side by side, so the row is free to open something. It keeps no state:
 * it shows what it is given and passes the presses on.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface FollowableRowProps {
  picture: ReactElement;
  name: string;
  details?: string;
  /** Shows whether it is followed; absent if it can't be. */
  mark?: ReactElement;
  /**
   * Reaches only the accessibility state; the caller has to draw a mark that agrees with it.
   */
  isFollowed: boolean;
  onPress: () => void;
  /** For rows whose press does something else: makes the mark a button of its own, with this label. */
  follow?: { label: string; onPress: () => void };
}

/** Somebody or something to follow. */
export function FollowableRow({
  picture,
  name,
  details,
  mark,
  isFollowed,
  onPress,
  follow,
}: FollowableRowProps) {
  const [styles] = useStyles(createStyles);
  // With a follow prop the pressed state moves to the mark, since the row itself no longer
  // toggles. Without a mark the row is disabled, and a follow prop has no effect.
  return (
    <View style={styles.row}>
      <PressableOpacity
        aria-label={[name, details].filter(Boolean).join(', ')}
        aria-pressed={follow ? undefined : isFollowed}
        disabled={!mark}
        onPress={onPress}
        style={styles.main}
      >
        {picture}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {details ? <Text style={styles.details}>{details}</Text> : null}
        </View>
        {!follow && mark}
      </PressableOpacity>
      {follow && mark && (
        <PressableOpacity
          aria-label={`${follow.label}: ${name}`}
          aria-pressed={isFollowed}
          hitSlop={10}
          onPress={follow.onPress}
        >
          {mark}
        </PressableOpacity>
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    main: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 20, paddingVertical: 6 },
    texts: { flex: 1 },
    name: { fontFamily: FONTS.bold, fontSize: 16, color: colors.title },
    details: { fontFamily: FONTS.book, fontSize: 14, color: colors.subtitle },
  });
