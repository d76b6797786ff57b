import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { DISPLAY_ORIGINS } from '@/messaging/analytics/names';
import { MODAL_KEYS } from '@/models/modal-keys';
import { NavigationService } from '@/routes/navigation-service';
import { openModal } from '@/store/modals';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

type SourcedContent = 'portfolio' | 'vault' | 'playlists' | 'artcasts' | 'catalogs' | 'displays';

/** The page where people get such content. */
const SOURCES: Record<SourcedContent, { icon: IconName; onPress: () => void }> = {
  portfolio: {
    icon: 'upload-cloud',
    onPress: () => NavigationService.navigate('AWUploadWebView', { uploadFrom: 'portfolio' }),
  },
  vault: {
    icon: 'upload-cloud',
    onPress: () => NavigationService.navigate('AWUploadWebView', { uploadFrom: 'vault' }),
  },
  playlists: { icon: 'add-to-a-playlist', onPress: () => NavigationService.navigate('Search') },
  artcasts: { icon: 'radio', onPress: () => NavigationService.navigate('SearchArtcasts') },
  catalogs: { icon: 'plus', onPress: () => NavigationService.navigate('SearchCatalogs') },
  displays: {
    icon: 'add-new-display',
    onPress: () => NavigationService.navigate('AddDisplay', { origin: DISPLAY_ORIGINS.MY_AREA }),
  },
};

const openCodeReader = () => void store.dispatch(openModal(MODAL_KEYS.QR_READER));

interface NoContentProps {
  /** "favorites" has no button: works are saved wherever they are shown. */
  contentType: SourcedContent | 'favorites';
  /** Displays only: adds a button that opens the QR code reader. */
  additionalButton?: boolean;
}

/** Shown in place of one of the person's own lists while it is empty. */
export function NoContent({ contentType, additionalButton = false }: NoContentProps) {
  const [styles] = useStyles(createStyles);
  const texts = translate('myAreaNoContent');

  return (
    <View style={styles.container}>
      <Text role="heading" style={styles.title}>
        {texts[`${contentType}Title`]}
      </Text>
      <Text style={styles.description}>{texts[`${contentType}Description`]}</Text>
      <View style={styles.buttons}>
        {contentType !== 'favorites' && (
          <ContentButton {...SOURCES[contentType]} text={texts[`${contentType}ButtonText`]} />
        )}
        {additionalButton && contentType === 'displays' && (
          <ContentButton icon="qr-scan" text={texts.displaysAdditionButtonText} onPress={openCodeReader} />
        )}
      </View>
    </View>
  );
}

function ContentButton({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <PressableOpacity hitSlop={8} onPress={onPress} style={styles.button}>
      <Icon name={icon} size={24} color={accentColor} />
      <Text style={styles.buttonText}>{text}</Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    container: { alignItems: 'center', marginTop: 80, marginHorizontal: 20 },
    title: {
      fontFamily: FONTS.bold,
      fontSize: 16,
      // The darker grey is unreadable on black, the lighter one on white.
      color: isDarkTheme ? colors.easyGrey : colors.grey,
    },
    description: {
      marginTop: 20,
      fontFamily: FONTS.medium,
      fontSize: 14,
      lineHeight: 16,
      textAlign: 'center',
      color: isDarkTheme ? colors.easyGrey : colors.grey,
    },
    buttons: { alignItems: 'center', gap: 20, marginTop: 30 },
    button: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    buttonText: { fontFamily: FONTS.bold, fontSize: 16, color: colors.accentColor },
  });
