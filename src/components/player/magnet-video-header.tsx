import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { PlayerWithDevicesTabs } from '@/components/displays/player-with-devices-tabs/player-with-devices-tabs';
import type { Artwork } from '@/models/artwork';
import { useAppDispatch } from '@/store/hooks';
import { setCollapsed } from '@/store/video-player';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { EXPANDED_PLAYER_HEADER_HEIGHT, EXPANDED_PLAYER_HEADER_INFO_HEIGHT } from '@/theme/metrics';

interface MagnetVideoHeaderProps {
  /** How far the sheet is open, from 0 to 1. The header comes into view with it. */
  animationNode: SharedValue<number>;
  isOpened: boolean;
  artwork: Artwork;
}

const HEIGHT = EXPANDED_PLAYER_HEADER_INFO_HEIGHT;

export function MagnetVideoHeader({ animationNode, isOpened, artwork }: MagnetVideoHeaderProps) {
  const dispatch = useAppDispatch();
  const [styles, accentColor] = useStyles(createStyles);

  const growing = useAnimatedStyle(() => {
    const position = animationNode.get();
    return {
      height: interpolate(position, [0.5, 1], [0, EXPANDED_PLAYER_HEADER_HEIGHT], Extrapolation.CLAMP),
      opacity: interpolate(position, [0.2, 1], [0, 1], Extrapolation.CLAMP),
    };
  });

  return (
    <Animated.View inert={!isOpened} aria-hidden={!isOpened} style={[styles.header, growing]}>
      <View style={styles.line}>
        <PressableOpacity
          aria-label={translate('controls').minimizePlayer}
          activeOpacity={0.7}
          onPress={() => dispatch(setCollapsed(true))}
          style={styles.button}
        >
          <Icon name="chevron-down" size={28} color={accentColor} />
        </PressableOpacity>
        <View style={styles.titles}>
          <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
            {translate('videoPlayer').videoPlayerTitle}
          </Text>
          <Text numberOfLines={1} style={styles.names}>
            {artwork.artist.display_name} <Text style={styles.artwork}>{artwork.title}</Text>
          </Text>
        </View>
      </View>
      <PlayerWithDevicesTabs isPlayer />
    </Animated.View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: { overflow: 'hidden', backgroundColor: colors.background },
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      height: HEIGHT,
      borderBottomWidth: 0.5,
      borderColor: colors.separator,
    },
    button: { alignItems: 'center', justifyContent: 'center', width: HEIGHT, height: HEIGHT },
    titles: { flex: 1, marginRight: HEIGHT },
    title: {
      fontFamily: FONTS.bold,
      fontSize: 14,
      textAlign: 'center',
      color: colors.title,
    },
    names: {
      marginTop: 4,
      fontFamily: FONTS.medium,
      fontSize: 13,
      textAlign: 'center',
      color: colors.text,
    },
    artwork: { fontFamily: FONTS.lightItalic, fontSize: 13, color: colors.text },
  });
