/*
 * Draws one theme as a square picture with a heart in the corner and its name below. The card
 * holds no selection of its own: it shows `isSelected` and reports presses, and the parent decides
 * what changes. The one thing it tracks is whether the picture failed to load, in which case a
 * text takes the picture's place.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { toMediaAddress } from '@/environment/media-address';
import { useFailure } from '@/hooks/retries';
import type { ArtTheme } from '@/models/theme';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface ThemeCardProps {
  data: ArtTheme;
  /**
   * Sets the frame, the heart and the checked state for screen readers together, so they can't
   * disagree.
   */
  isSelected: boolean;
  onPress: () => void;
  /**
   * The outer width, including the padding of 10 on either side: a card of 160 has a square frame
   * of 140.
   */
  cardWidth: number;
}

/** A theme that people can follow. */
export function ThemeCard({ data, isSelected, onPress, cardWidth }: ThemeCardProps) {
  const [styles, , colors] = useStyles(createStyles);
  // Tied to the theme's id, because the failure concerns this theme's picture and not the card as
  // such.
  const [isBroken, setIsBroken] = useFailure(data.id);

  // The pressable carries the name as its label, so the visible name below is hidden from screen
  // readers, which would otherwise read it twice.
  return (
    <View style={[styles.card, { width: cardWidth }]}>
      <PressableOpacity
        role="checkbox"
        aria-checked={isSelected}
        aria-label={data.name}
        activeOpacity={0.8}
        onPress={onPress}
        style={[styles.frame, isSelected && styles.selectedFrame]}
      >
        {isBroken ? (
          <View style={styles.substitute}>
            <Text style={styles.substituteText}>{translate('screens').signup.genre}</Text>
          </View>
        ) : (
          <Picture
            source={toMediaAddress(data.thumbnail_path)}
            contentFit="cover"
            transition={150}
            onError={setIsBroken}
            style={styles.picture}
          />
        )}
        <View style={[styles.heart, isSelected && styles.selectedHeart]}>
          <Icon name={isSelected ? 'heart-selected' : 'heart'} size={24} color={colors.whiteBackground} />
        </View>
      </PressableOpacity>
      <Text aria-hidden numberOfLines={2} style={styles.name}>
        {data.name}
      </Text>
    </View>
  );
}

/**
 * The selected border is wider, 3 instead of 0.75, but lies inside the frame, so selecting a card
 * doesn't shift its neighbours. The heart's circle is 40 wide with a radius of 20. Its "CC" suffix
 * is a hex alpha of 204/255, or 80%, which works only if the theme colour is written as six hex
 * digits.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    card: { paddingHorizontal: 10 },
    frame: {
      aspectRatio: 1,
      borderWidth: 0.75,
      borderColor: colors.graphite,
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: colors.imageBackground,
    },
    selectedFrame: { borderWidth: 3, borderColor: colors.accentColor, borderRadius: 14 },
    picture: { flex: 1 },
    substitute: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 5,
      backgroundColor: colors.imageBackground,
    },
    substituteText: { fontFamily: FONTS.bold, fontSize: 24, color: colors.title },
    heart: {
      position: 'absolute',
      top: 10,
      right: 10,
      alignItems: 'center',
      justifyContent: 'center',
      width: 40,
      height: 40,
      borderRadius: 20,
      backgroundColor: `${colors.blackBackground}CC`,
    },
    selectedHeart: { backgroundColor: colors.accentColor },
    name: {
      marginTop: 12,
      textAlign: 'center',
      fontFamily: FONTS.bold,
      fontSize: 14,
      lineHeight: 19,
      color: colors.text,
    },
  });
