/*
 * A full-screen page with a picture and names on top, the QR code of a link in the middle and an
 * explanation below. Everything but the close button scrolls, so the button stays in reach in low
 * windows. The page keeps no state: the parent opens it with isOpen, and both the button and the
 * system's request to close call onClose.
 */
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FONTS } from '@/assets/fonts/families';
import { PageModal } from '@/components/basics/page-modal';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { ENTITIES } from '@/messaging/analytics/names';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import { BASE_COLORS, type ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import type { ShareQRModalProps } from './props';

const CODE_SIZE = 200;
/**
 * Leaves a margin of 15 on each side of the code: (230 - 200) / 2. Enlarging the code without this
 * area would eat into that margin.
 */
const CODE_AREA = 230;

/**
 * Only the link decides whether there is a code. Without it the rest of the page still shows, and
 * the middle keeps its height.
 */
export function ShareQRPage({ isOpen, onClose, link, type, image, author, artName }: ShareQRModalProps) {
  const [styles, , , isDarkTheme] = useStyles(createStyles);
  // The top inset pads the scrolling content, which can therefore pass under the status bar. The
  // bottom inset pads the screen itself and so keeps the close button above the system's bar.
  const insets = useSafeAreaInsets();
  const { headerTitle, title, subtitle } = translate('shareQR');
  // The word that fillIn puts into both the title and the subtitle. An artcast has a fixed word;
  // the other types use their own value in lower case.
  const entity = type === ENTITIES.ARTCAST ? 'artcast' : type.toLowerCase();

  // The page can stay mounted after closing, as lazyDialog does with it, so StatusBar is rendered
  // only while it is open; otherwise its style would remain in force over the rest of the app. On
  // iOS a modal keeps to portrait unless supportedOrientations lists landscape too. The code is a
  // single image to screen readers, with the link as its label.
  return (
    <PageModal
      visible={isOpen}
      onRequestClose={onClose}
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      aria-label={headerTitle}
    >
      {isOpen && <StatusBar barStyle={isDarkTheme ? 'light-content' : 'dark-content'} />}
      <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
        <ScrollView contentContainerStyle={[styles.page, { paddingTop: insets.top }]}>
          <Text role="heading" style={styles.header}>
            {headerTitle}
          </Text>
          <View style={styles.subject}>
            <Picture source={image} contentFit="contain" style={styles.picture} />
            <View style={styles.names}>
              <Text style={styles.author}>{author}</Text>
              <Text style={styles.artName}>{artName}</Text>
            </View>
          </View>
          <View style={styles.middle}>
            {link ? (
              // Scanners need a dark code on a light background with a light margin, in the dark theme too.
              <View style={styles.code} role="img" aria-label={link}>
                <QRCode
                  value={link}
                  size={CODE_SIZE}
                  color={BASE_COLORS.blackBackground}
                  backgroundColor={BASE_COLORS.whiteBackground}
                />
              </View>
            ) : null}
          </View>
          <Text style={styles.title}>{fillIn(title, { entity })}</Text>
          <Text style={styles.explanation}>{fillIn(subtitle, { entity })}</Text>
        </ScrollView>
        <PressableOpacity onPress={onClose} style={styles.close}>
          <Text style={styles.closeText}>{translate('buttons').close}</Text>
        </PressableOpacity>
      </View>
    </PageModal>
  );
}

/**
 * In a tall window the middle takes the spare height and centres the code. In a low one it keeps
 * at least 230 + 20 = 250, and the page scrolls instead of squeezing the code. The close button is
 * 300 wide but never wider than the screen.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    page: {
      flexGrow: 1,
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      paddingHorizontal: 32,
    },
    header: {
      marginTop: 16,
      marginBottom: 28,
      fontFamily: FONTS.medium,
      fontSize: 18,
      textAlign: 'center',
      color: colors.title,
    },
    subject: { flexDirection: 'row', alignItems: 'center' },
    picture: { width: 75, height: 120 },
    names: { flex: 1, marginLeft: 16, gap: 4 },
    author: { fontFamily: FONTS.medium, fontSize: 18, color: colors.title },
    artName: { fontFamily: FONTS.lightItalic, fontSize: 14.5, color: colors.text },
    middle: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: CODE_AREA + 20 },
    code: {
      alignItems: 'center',
      justifyContent: 'center',
      width: CODE_AREA,
      height: CODE_AREA,
      borderRadius: 8,
      backgroundColor: colors.whiteBackground,
    },
    title: {
      marginBottom: 14,
      fontFamily: FONTS.medium,
      fontSize: 20,
      textAlign: 'center',
      color: colors.title,
    },
    explanation: {
      fontFamily: FONTS.medium,
      fontSize: 12,
      lineHeight: 19,
      textAlign: 'center',
      color: colors.text,
    },
    close: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: 300,
      maxWidth: '100%',
      height: 56,
    },
    closeText: {
      fontFamily: FONTS.medium,
      fontSize: 16,
      textTransform: 'uppercase',
      color: colors.accentColor,
    },
  });
