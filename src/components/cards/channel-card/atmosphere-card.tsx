import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { toggleArtcastSubscription } from '@/actions/own-lists/toggle-artcast-subscription';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Shimmer } from '@/components/basics/shimmer';
import { MAX_TEXT_SCALE, Text } from '@/components/basics/text/text';
import { useNamePreset } from '@/hooks/use-channel-view';
import type { Channel } from '@/models/channel';
import { isBusinessOrganization } from '@/models/roles';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { vs } from '@/theme/metrics';
import { getChannelName, getCoverImages } from '@/view-models/channel';

import { CoverMosaic } from './cover-mosaic';
import { fittingSize } from './fitting-size';

const NAME_SIZE = vs(23);
const LARGE_NAME_SIZE = 32;
const TEXT_MARGIN = 10;

interface AtmosphereCardProps {
  data: Channel;
  cardWidth: number;
  /** Selected or saved, depending on what the card is used for. */
  isSelected?: boolean;
  /** Turns the card into a checkbox: each press calls this, and none opens the artcast. */
  onSaveButtonPress?: (artcast: Channel) => void;
  containerStyles?: StyleProp<ViewStyle>;
  /** Shows only the name on the picture. */
  fromSignup?: boolean;
  isLargeCard?: boolean;
  hideDescription?: boolean;
  /** Shows businesses their industry, for which it was chosen. */
  showIndustry?: boolean;
  disabled?: boolean;
}

/** An artcast as a tall picture. */
export function AtmosphereCard({
  data,
  cardWidth,
  isSelected = false,
  onSaveButtonPress,
  containerStyles,
  fromSignup = false,
  isLargeCard = false,
  hideDescription = false,
  showIndustry = false,
  disabled = false,
}: AtmosphereCardProps) {
  const [styles] = useStyles(createStyles);
  const name = getChannelName(data.name, useNamePreset(data));
  const isOneWord = !/\s/.test(name.trim());
  const { fontScale } = useWindowDimensions();
  const fullSize = isLargeCard ? LARGE_NAME_SIZE : NAME_SIZE;
  const room = (cardWidth - 2 * TEXT_MARGIN) / Math.min(fontScale, MAX_TEXT_SCALE);
  const fontSize = fittingSize(name, fullSize, room);

  const open = () => NavigationService.push('Devozor', { data, from: translate('buttons').back });
  const choice = onSaveButtonPress && { role: 'checkbox' as const, 'aria-checked': isSelected };
  const { saveArtcast } = translate('actionButtons');

  return (
    <View style={[styles.card, { width: cardWidth }, containerStyles]}>
      <PressableOpacity
        {...choice}
        aria-label={name}
        activeOpacity={0.8}
        disabled={disabled}
        onPress={() => (onSaveButtonPress ? onSaveButtonPress(data) : open())}
        style={StyleSheet.absoluteFill}
      >
        <CoverMosaic images={getCoverImages(data.cover, data.cover_extra)} />
        <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.83)']} style={styles.shade} />
        <View style={styles.texts}>
          {showIndustry && <Industry isLarge={isLargeCard} />}
          <Text
            numberOfLines={isOneWord ? 1 : 2}
            adjustsFontSizeToFit={isOneWord}
            ellipsizeMode="middle"
            style={[styles.name, { fontSize }, isLargeCard && [styles.tight, { lineHeight: fontSize + 2 }]]}
          >
            {name}
          </Text>
          {!fromSignup && !hideDescription && data.description ? (
            <Text numberOfLines={2} style={[styles.description, isLargeCard && styles.largeDescription]}>
              {data.description}
            </Text>
          ) : null}
        </View>
      </PressableOpacity>
      {!fromSignup && (
        <PressableOpacity
          // With `onSaveButtonPress` the card itself is the checkbox; without, this is a separate button.
          role={choice && 'none'}
          aria-label={`${saveArtcast}: ${name}`}
          aria-pressed={isSelected}
          hitSlop={10}
          disabled={disabled}
          onPress={() =>
            onSaveButtonPress
              ? onSaveButtonPress(data)
              : void toggleArtcastSubscription(data, { isOptimistic: true })
          }
          style={[styles.mark, isSelected && styles.selectedMark]}
        >
          <Icon name={isSelected ? 'saved' : 'bookmark'} size={24} color={styles.name.color} />
        </PressableOpacity>
      )}
    </View>
  );
}

function Industry({ isLarge }: { isLarge: boolean }) {
  const [styles] = useStyles(createStyles);
  const user = useAppSelector(({ userData }) => userData);
  if (!isBusinessOrganization(user.title, user.organization_type)) return null;
  return (
    <Text numberOfLines={1} style={[styles.industry, isLarge && styles.largeIndustry]}>
      {user.industry_short_name || 'other'}
    </Text>
  );
}

interface SkeletonAtmosphereCardProps {
  cardWidth: number;
  /** Width of the space after it. */
  separatorWidth?: number;
}

/** Placeholder for an `AtmosphereCard`. */
export function SkeletonAtmosphereCard({ cardWidth, separatorWidth = 20 }: SkeletonAtmosphereCardProps) {
  const [styles] = useStyles(createStyles);
  return (
    <Shimmer style={[styles.card, styles.skeleton, { width: cardWidth, marginRight: separatorWidth }]} />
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
    skeleton: { backgroundColor: colors.skeleton },
    shade: { position: 'absolute', left: 0, right: 0, top: '50%', bottom: 0 },
    texts: { position: 'absolute', left: TEXT_MARGIN, right: TEXT_MARGIN, bottom: 10 },
    industry: {
      fontFamily: FONTS.medium,
      fontSize: vs(15),
      textTransform: 'capitalize',
      color: colors.accentColor,
    },
    largeIndustry: { fontSize: vs(20) },
    name: {
      fontFamily: FONTS.bold,
      textTransform: 'uppercase',
      color: colors.whiteText,
    },
    // In tight lines the text's own box would cut off the accents of its capitals.
    tight: { paddingTop: 8, marginTop: -8 },
    description: { fontFamily: FONTS.book, fontSize: vs(11), color: colors.whiteText },
    largeDescription: { fontSize: vs(15) },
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
