import { StyleSheet } from 'react-native';

import { openTour } from '@/actions/open-art-tour';
import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { ART_TOUR_CONTEXTS } from '@/models/art-tour-contexts';
import type { Artwork } from '@/models/artwork';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT, vs } from '@/theme/metrics';

const SIZE = vs(80);

/** Floating button that opens an art tour through the saved works; the tour loads those still missing. */
export function ArtTourButton({ artworks }: { artworks: Artwork[] }) {
  const [styles] = useStyles(createStyles);
  const open = () => {
    if (!artworks.length) return showShortToast(translate('subtitles').nothingToPlay);
    openTour({
      context: ART_TOUR_CONTEXTS.ALL_FAVORITES,
      arts: artworks,
      title: translate('homePageMyAreaSection').favorites,
      origin: ANALYTICS_ORIGINS.MY_FAVORITES_ART_TOUR_CTA,
    });
  };
  return (
    <PressableOpacity withDebounce onPress={open} style={styles.button}>
      <Text numberOfLines={2} adjustsFontSizeToFit style={styles.text}>
        {translate('buttons').artTourMode}
      </Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    button: {
      position: 'absolute',
      right: 20,
      bottom: COLLAPSED_PLAYER_WITH_MARGIN_HEIGHT + 10,
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE,
      height: SIZE,
      padding: 8,
      borderRadius: SIZE / 2,
      backgroundColor: colors.accentColor,
      boxShadow: '0 5px 4px rgba(0, 0, 0, 0.2)',
    },
    text: { fontFamily: FONTS.bold, fontSize: vs(16), textAlign: 'center', color: colors.whiteText },
  });
