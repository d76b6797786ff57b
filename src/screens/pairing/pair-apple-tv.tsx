import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { SubmitButton } from '@/components/controls/submit-button';
import { MODAL_KEYS } from '@/models/modal-keys';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch } from '@/store/hooks';
import { openModal } from '@/store/modals';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { Step } from './step';

/** Explains how to install the TV app on an Apple TV and pair it. */
export function PairAppleTV() {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const texts = translate('pairAppleTV');
  return (
    <View style={styles.screen}>
      <View style={[styles.header, { paddingTop: top + 10 }]}>
        <PressableOpacity
          aria-label={translate('buttons').back}
          hitSlop={10}
          onPress={NavigationService.back}
          style={styles.back}
        >
          <Icon name="chevron-left" size={28} color={accentColor} />
        </PressableOpacity>
        <Icon name="Apple" size={26} color={colors.title} />
        <ScreenTitle style={styles.title}>{texts.title}</ScreenTitle>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.frame}>
          <Picture
            source={require('@/assets/display-with-qr.png')}
            contentFit="cover"
            style={styles.display}
          />
          <Picture source={require('@/assets/phone-with-qr.png')} style={styles.phone} />
        </View>
        <Step number={1} bold={texts.step1BoldText} text={texts.step1Text} isOneLine />
        <Step number={2} bold={texts.step2BoldText} text={texts.step2Text} isOneLine />
        <Step number={3} bold={texts.step3BoldText} text={texts.step3Text} isOneLine />
        <Step number={4} text={texts.step4Text} />
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 20 }]}>
        <SubmitButton
          title={texts.actionButton}
          icon="qr-scan"
          iconSize={24}
          onPress={() => dispatch(openModal(MODAL_KEYS.QR_READER))}
        />
      </View>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      paddingBottom: 12,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.tabBarTopBorder,
    },
    back: { position: 'absolute', left: 14, bottom: 10 },
    title: { fontFamily: FONTS.medium, fontSize: 18, color: colors.title },
    content: {
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      alignSelf: 'center',
      gap: 20,
      padding: 20,
    },
    frame: { marginHorizontal: 20, aspectRatio: 1.25, borderRadius: 12, overflow: 'hidden' },
    display: { flex: 1 },
    phone: { position: 'absolute', right: 10, bottom: 10, height: '55%', aspectRatio: 0.62 },
    footer: { width: '100%', maxWidth: MAX_SCREEN_WIDTH, alignSelf: 'center', paddingHorizontal: 40 },
  });
