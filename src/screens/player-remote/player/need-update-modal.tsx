/*
 * Fills a page with instructions: a title, an introduction, numbered steps and a footer, all taken
 * from the `needUpdateDevice.tizen` texts. The steps scroll, while the cross above and the close
 * button below stay in place, so the page can be left from any scroll position. It keeps no state
 * of its own: `isOpen` decides whether it is visible.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PageModal } from '@/components/basics/page-modal';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

interface NeedUpdateDeviceModalProps {
  isOpen: boolean;
  /**
   * Reached in three ways: the cross, the lower button and the close request of the modal, such as
   * the back button on Android. The owner has to set `isOpen` to false here, or the page stays.
   */
  onClose: () => void;
}

/** Explains how to update the app on an older Samsung player. */
export function NeedUpdateDeviceModal({ isOpen, onClose }: NeedUpdateDeviceModalProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  // Applied as padding of the whole page, so the background reaches the screen edges while the
  // cross and the lower button keep clear of the system bars.
  const insets = useSafeAreaInsets();
  // `steps` is a list of any length; the numbers come from the position, so index 0 is shown as 1.
  // Each step's text is also its React key, so no two steps may have the same wording.
  const texts = translate('needUpdateDevice.tizen');
  // One word for two uses: the visible text of the lower button, and the spoken label of the
  // cross, which has only an icon.
  const { close } = translate('buttons');

  return (
    <PageModal visible={isOpen} animationType="slide" onRequestClose={onClose}>
      <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <PressableOpacity aria-label={close} hitSlop={10} onPress={onClose} style={styles.cross}>
          <Icon name="x" size={30} color={colors.icon} />
        </PressableOpacity>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.circle}>
            <Icon name="info" size={60} color={accentColor} />
          </View>
          <Text role="heading" style={styles.title}>
            {texts.title}
          </Text>
          <Text style={styles.text}>{texts.subtitle}</Text>
          <Text style={[styles.text, styles.bold]}>{texts.stepsTitle}</Text>
          {texts.steps.map((step, index) => (
            <View key={step} style={styles.step}>
              <View style={styles.number}>
                <Text style={styles.numberText}>{index + 1}</Text>
              </View>
              <Text style={[styles.text, styles.stepText]}>{step}</Text>
            </View>
          ))}
          <Text style={styles.text}>{texts.footer}</Text>
        </ScrollView>
        <PressableOpacity hitSlop={10} onPress={onClose} style={styles.close}>
          <Text style={styles.closeText}>{close}</Text>
        </PressableOpacity>
      </View>
    </PageModal>
  );
}

/**
 * `maxWidth` together with `alignSelf` keeps the text in a centred column on wide screens.
 * `stepText` needs its flex so that a long step wraps beside its number instead of running out of
 * the row.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    cross: { alignSelf: 'flex-end', padding: 14 },
    content: { gap: 18, alignSelf: 'center', maxWidth: MAX_SCREEN_WIDTH, padding: 28, paddingTop: 0 },
    circle: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: 120,
      height: 120,
      borderRadius: 60,
      backgroundColor: colors.transparentAccentColor,
    },
    title: { fontFamily: FONTS.bold, fontSize: 24, textAlign: 'center', color: colors.title },
    text: { fontFamily: FONTS.book, fontSize: 16, lineHeight: 23, color: colors.text },
    bold: { fontFamily: FONTS.bold },
    step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    number: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 28,
      height: 28,
      borderRadius: 14,
      borderWidth: 1,
      borderColor: colors.accentColor,
    },
    numberText: { fontFamily: FONTS.bold, fontSize: 14, color: colors.accentColor },
    stepText: { flex: 1 },
    close: { alignSelf: 'center', padding: 14 },
    closeText: { fontFamily: FONTS.bold, fontSize: 18, color: colors.accentColor },
  });
