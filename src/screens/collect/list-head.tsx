/*
 * Draws what stands above a market list: the note for its section, then a line with the title and
 * the control that changes the view. It holds no state of its own; the selected view and its
 * setter pass through from the screen.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { ChangeViewModal } from './change-view-modal';
import { DiscoverTooltip } from './discover-tooltip';

/**
 * Takes over the modal's own props, so a change to those reaches the screens that use this head.
 */
interface ListHeadProps extends ComponentProps<typeof ChangeViewModal> {
  title: string;
  section: 'artworks' | 'catalogs';
  isRefreshing: boolean;
}

/** The header of a market list, which scrolls with it. */
export function ListHead({ title, section, isRefreshing, ...views }: ListHeadProps) {
  const [styles] = useStyles(createStyles);
  // A refresh unmounts the note. Afterwards it mounts anew, reads storage again and waits out its
  // delay again.
  return (
    <View style={styles.head}>
      {!isRefreshing && <DiscoverTooltip forSection={section} styles={styles.note} />}
      <View style={styles.line}>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <ChangeViewModal {...views} />
      </View>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    head: { paddingHorizontal: 10, paddingBottom: 16 },
    note: { marginBottom: 20 },
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    title: { flexShrink: 1, fontFamily: FONTS.bold, fontSize: 22, color: colors.title },
  });
