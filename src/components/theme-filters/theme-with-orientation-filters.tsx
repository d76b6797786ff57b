import { Fragment, useEffect, useRef } from 'react';
import {
  PixelRatio,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { loadThemes } from '@/actions/load-art-metadata';
import { Icon } from '@/components/icon/icon';
import { PressableOpacity } from '@/components/pressable-opacity/pressable-opacity';
import { Text } from '@/components/text/text';
import { ORIENTATION_FILTERS, type OrientationFilter } from '@/models/orientation-filters';
import type { ArtTheme } from '@/models/theme';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, isAndroid, isIOS, vs } from '@/theme/metrics';

const ROW_HEIGHT = 40 * PixelRatio.getFontScale();

/** The row with its margins. Headers that slide it away need it. */
export const HEADER_HEIGHT = ROW_HEIGHT + 20;

export type ThemeFilter = ArtTheme | null;

interface ThemeWithOrientationFiltersProps {
  /** Hears of every press; without it a theme opens its own page. */
  onPress?: (theme: ThemeFilter, orientation: OrientationFilter | null) => void;
  selectedTheme?: ThemeFilter;
  selectedOrientation?: OrientationFilter | null;
  withOrientationFilters?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Slide the row away with the header above it. */
  animatedStyles?: AnimatedStyle<ViewStyle>;
  /** For the page of a theme. */
  from?: string;
  backButton?: string;
}

type Look = 'plain' | 'active' | 'italic' | 'grey';

interface ChipProps {
  text: string;
  look: Look;
  /** Takes the choice back. */
  isSelected?: boolean;
  onPress: () => void;
}

function Chip({ text, look, isSelected = false, onPress }: ChipProps) {
  const [styles, , colors, isDarkTheme] = useStyles(createStyles);
  const markOnGrey = isDarkTheme ? colors.inverse : colors.whiteText;
  return (
    <PressableOpacity
      aria-label={text}
      aria-pressed={isSelected || look === 'active'}
      onPress={onPress}
      style={[styles.chip, styles[look]]}
    >
      {isSelected && (
        <Icon
          name="x"
          size={vs(24)}
          color={look === 'grey' ? markOnGrey : colors.background}
          style={styles.mark}
        />
      )}
      <Text style={[styles.text, styles[`${look}Text`]]}>{text}</Text>
    </PressableOpacity>
  );
}

/** Chips that narrow a list to a theme and to the way that works stand. What is chosen is the list's to keep. */
export function ThemeWithOrientationFilters({
  onPress,
  selectedTheme = null,
  selectedOrientation = null,
  withOrientationFilters = false,
  contentContainerStyle,
  animatedStyles,
  from,
  backButton = translate('tabs').discover,
}: ThemeWithOrientationFiltersProps) {
  const [styles] = useStyles(createStyles);
  const themes = useAppSelector(({ artMetadata }) => artMetadata.themes);
  const row = useRef<ScrollView>(null);
  useEffect(() => {
    if (!themes.length) void loadThemes();
    // Once for each row: what is missing then, another screen may bring.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const pressOrientation = (orientation: OrientationFilter) => {
    if (orientation.type === 'all') return onPress?.(null, null);
    onPress?.(selectedTheme, orientation.name === selectedOrientation?.name ? null : orientation);
  };

  const pressTheme = (theme: ArtTheme) => {
    if (!onPress) {
      const params = { headerTitle: theme.name, from, backButton, data: theme };
      return NavigationService.push('SearchResultByTheme', params);
    }
    if (theme.id === selectedTheme?.id) return onPress(null, selectedOrientation);
    onPress(theme, selectedOrientation);
    // The few chips that remain would lie out of view.
    if (isAndroid) row.current?.scrollTo({ x: 0, animated: false });
  };

  const orientations = ORIENTATION_FILTERS.filter(({ type, name }) =>
    type === 'all'
      ? !selectedTheme && !selectedOrientation
      : !selectedOrientation || name === selectedOrientation.name,
  );
  const themeLook = (): Look => {
    if (selectedTheme) return selectedOrientation ? 'grey' : 'active';
    return selectedOrientation ? 'italic' : 'plain';
  };

  return (
    <Animated.View
      style={[
        styles.strip,
        animatedStyles && styles.fixedHeight,
        isIOS && animatedStyles && [styles.overlay, animatedStyles],
      ]}
    >
      <ScrollView
        ref={row}
        horizontal
        role="toolbar"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.row}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      >
        {withOrientationFilters &&
          orientations.map((orientation, index) => (
            <Fragment key={orientation.name}>
              <Chip
                text={orientation.name}
                look={orientation.type === 'all' || selectedOrientation ? 'active' : 'plain'}
                isSelected={Boolean(selectedOrientation)}
                onPress={() => pressOrientation(orientation)}
              />
              {(orientation.type === 'all' || index === orientations.length - 1) && (
                <View style={styles.separator} />
              )}
            </Fragment>
          ))}
        {themes
          .filter(({ id }) => !selectedTheme || id === selectedTheme.id)
          .map((theme) => (
            <Chip
              key={theme.id}
              text={theme.name}
              look={themeLook()}
              isSelected={Boolean(selectedTheme)}
              onPress={() => pressTheme(theme)}
            />
          ))}
      </ScrollView>
    </Animated.View>
  );
}

const italic: TextStyle = { fontFamily: 'CentraNo2-MediumItalic' };

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    strip: { backgroundColor: colors.background },
    fixedHeight: { height: HEADER_HEIGHT },
    overlay: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 },
    row: { flexGrow: 0, height: ROW_HEIGHT, marginVertical: 10 },
    content: { alignItems: 'center', paddingHorizontal: hs(16) },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: 40,
      marginHorizontal: hs(4),
      paddingHorizontal: hs(20),
      borderWidth: 0.5,
      borderRadius: 20,
      borderColor: colors.filterTabBorder,
    },
    plain: { backgroundColor: colors.filterTabBackground },
    active: { backgroundColor: colors.filterTabActiveBackground },
    italic: { backgroundColor: colors.background },
    grey: { backgroundColor: colors.grey },
    text: { fontFamily: 'CentraNo2-Medium', fontSize: vs(16), letterSpacing: -0.1 },
    plainText: { color: colors.filterTabText },
    activeText: { color: colors.filterTabActiveText },
    italicText: { ...italic, color: colors.filterTabText },
    greyText: { ...italic, color: colors.whiteText },
    mark: { marginLeft: -hs(8), marginRight: hs(4) },
    separator: {
      width: hs(2),
      height: vs(24),
      marginHorizontal: hs(12),
      borderRadius: 1.5,
      backgroundColor: colors.dustyGrey,
    },
  });
