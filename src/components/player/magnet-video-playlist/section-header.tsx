import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { LockLayer } from './lock-layer';
import { SECTION_HEADER_HEIGHT, SECTION_MARGIN_TOP, type SectionRow } from './queue-rows';

interface SectionHeaderProps {
  row: SectionRow;
  isLocked: boolean;
  onMenu: () => void;
}

export function sectionName({ channel }: SectionRow): string {
  return channel?.name ?? translate('videoPlayer').playbackQueue;
}

function describe({ channel, artworks }: SectionRow): string {
  const texts = translate('videoPlayer');
  const works = `(${artworks.length} ${texts.playlistNameEnd})`;
  if (!channel) return `${texts.playlistNameStart} ${works}`;
  return `${channel.type === 'CT' ? texts.playlistNameStartCT : texts.playlistNameStartAC} ${works} `;
}

/** Heading of a channel's section, or of the works without a channel. */
export function SectionHeader({ row, isLocked, onMenu }: SectionHeaderProps) {
  const [styles, , colors] = useStyles(createStyles);
  const name = sectionName(row);
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <Text role="heading" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.works}>
          {describe(row)}
        </Text>
      </View>
      <PressableOpacity
        aria-label={`${translate('controls').more}: ${name}`}
        disabled={isLocked}
        hitSlop={10}
        onPress={onMenu}
      >
        <Icon name="more-horizontal" size={28} color={colors.icon} />
      </PressableOpacity>
      {isLocked && <LockLayer />}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      height: SECTION_HEADER_HEIGHT,
      marginTop: SECTION_MARGIN_TOP,
      paddingHorizontal: 20,
    },
    texts: { flex: 1, marginRight: 20 },
    name: { fontFamily: FONTS.bold, fontSize: 16, textTransform: 'uppercase', color: colors.title },
    works: { marginTop: 4, fontFamily: FONTS.book, fontSize: 14, color: colors.text },
  });
