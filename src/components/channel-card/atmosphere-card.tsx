import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/icon/icon';
import { PressableOpacity } from '@/components/pressable-opacity/pressable-opacity';
import { Text } from '@/components/text/text';
import type { Channel } from '@/models/channel';
import { useAppSelector } from '@/store/hooks';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';
import { getChannelName, getCoverImages } from '@/view-models/channel';

import { CoverMosaic } from './cover-mosaic';

interface AtmosphereCardProps {
  data: Channel;
  cardWidth: number;
  isSelected: boolean;
  onSaveButtonPress: (artcast: Channel) => void;
  containerStyles?: StyleProp<ViewStyle>;
}

/** One of several artcasts to choose from. */
export function AtmosphereCard({
  data,
  cardWidth,
  isSelected,
  onSaveButtonPress,
  containerStyles,
}: AtmosphereCardProps) {
  const [styles] = useStyles(createStyles);
  const presetKey = useAppSelector(({ layouts }) => layouts.selectedDiscoverLayoutPresetKey);
  const name = getChannelName(data.name, presetKey);
  const isOneWord = !/\s/.test(name.trim());

  return (
    <PressableOpacity
      role="checkbox"
      aria-checked={isSelected}
      aria-label={name}
      activeOpacity={0.8}
      onPress={() => onSaveButtonPress(data)}
      style={[styles.card, { width: cardWidth }, containerStyles]}
    >
      <CoverMosaic images={getCoverImages(data.cover, data.cover_extra)} />
      <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.83)']} style={styles.shade} />
      <Text
        numberOfLines={isOneWord ? 1 : 2}
        adjustsFontSizeToFit={isOneWord}
        ellipsizeMode="middle"
        style={styles.name}
      >
        {name}
      </Text>
      <View style={[styles.mark, isSelected && styles.selectedMark]}>
        <Icon name={isSelected ? 'saved' : 'bookmark'} size={24} color={styles.name.color} />
      </View>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: {
      aspectRatio: 0.79,
      overflow: 'hidden',
      borderRadius: 15,
      borderWidth: 0.75,
      borderColor: '#2E2E2E',
      backgroundColor: colors.componentBackground,
    },
    shade: { position: 'absolute', left: 0, right: 0, top: '50%', bottom: 0 },
    name: {
      position: 'absolute',
      left: 10,
      right: 10,
      bottom: 10,
      fontFamily: 'CentraNo2-Bold',
      fontSize: vs(23),
      textTransform: 'uppercase',
      color: colors.whiteText,
    },
    mark: {
      position: 'absolute',
      top: 14,
      right: 14,
      width: 38,
      height: 38,
      borderRadius: 19,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.semiTransparent,
    },
    selectedMark: { backgroundColor: colors.accentColor },
  });
