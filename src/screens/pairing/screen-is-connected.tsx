import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Text } from '@/components/basics/text/text';
import { SubmitButton } from '@/components/controls/submit-button';
import type { DisplayDevice } from '@/models/display';
import { detectTVType } from '@/models/display-platforms';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import { BUSINESS_ACCENT_COLOR, PRIME_ACCENT_COLOR, type ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { ConfettiBackground, FallingConfetti } from './confetti';

const ORANGE = require('@/assets/pairing-success-orange.png');
const PICTURES: Partial<Record<string, number>> = {
  [PRIME_ACCENT_COLOR]: require('@/assets/pairing-success-gold.png'),
  [BUSINESS_ACCENT_COLOR]: require('@/assets/pairing-success-blue.png'),
};

export function ScreenIsConnected() {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { top, bottom } = useSafeAreaInsets();
  const current = useAppSelector(({ remote }) => remote.current);
  const { title, subtitle } = translate('screenIsConnected');

  const goToRemote = () => {
    NavigationService.back();
    if (detectTVType(current.platform).isNewTVPlatform) {
      NavigationService.navigate('AppleTVRemote', { device: current as DisplayDevice, afterPairing: true });
    } else {
      NavigationService.navigate('Remote', { afterPairing: true });
    }
  };

  return (
    <View style={[styles.screen, { paddingTop: top || 10, paddingBottom: bottom || 10 }]}>
      <StatusBar barStyle="light-content" />
      <ConfettiBackground />
      <View style={styles.column}>
        <ScreenTitle style={styles.title}>{title}</ScreenTitle>
        <Text style={styles.subtitle}>{subtitle}</Text>
        <Picture
          source={PICTURES[accentColor.toUpperCase()] ?? ORANGE}
          contentFit="contain"
          style={styles.picture}
        />
        <SubmitButton
          title={translate('buttons').goToRemote}
          icon="mobile-phone"
          iconSize={22}
          iconColor={colors.black}
          titleStyle={{ color: colors.black }}
          style={styles.button}
          onPress={goToRemote}
        />
      </View>
      <FallingConfetti />
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    // Black in both themes, like a dimmed room.
    screen: { flex: 1, backgroundColor: colors.blackBackground },
    column: {
      flex: 1,
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      alignSelf: 'center',
      paddingHorizontal: 20,
    },
    title: {
      marginTop: vs(40),
      fontFamily: FONTS.bold,
      fontSize: vs(32),
      textAlign: 'center',
      color: colors.whiteText,
    },
    subtitle: {
      marginTop: vs(20),
      fontFamily: FONTS.book,
      fontSize: vs(17),
      textAlign: 'center',
      color: colors.whiteText,
    },
    picture: { flex: 1, marginVertical: vs(10) },
    button: { backgroundColor: colors.whiteBackground },
  });
