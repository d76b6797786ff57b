/*
 * Shows one playlist as a pressable row with its cover and name, and leaves what a press does to
 * the parent.
 */
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import type { Channel } from '@/models/channel';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getChannelImage } from '@/view-models/channel';

interface PlaylistCardProps {
  playlist: Channel;
  onPress: () => void;
}

export function PlaylistCard({ playlist, onPress }: PlaylistCardProps) {
  const [styles] = useStyles(createStyles);
  return (
    <PressableOpacity onPress={onPress} style={styles.row}>
      <Picture source={getChannelImage(playlist)} contentFit="cover" style={styles.cover} />
      <Text style={styles.name} numberOfLines={2}>
        {playlist.name}
      </Text>
    </PressableOpacity>
  );
}

/**
 * The name takes the width left by the 60 by 40 cover and wraps to two lines at most. The cover
 * has a fixed size and a background of its own, so the row keeps its shape while the picture
 * loads.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 10 },
    cover: { width: 60, height: 40, borderRadius: 6, backgroundColor: colors.separator },
    name: { flex: 1, fontFamily: FONTS.medium, fontSize: 16, color: colors.title },
  });
