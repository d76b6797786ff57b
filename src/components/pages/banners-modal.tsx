/*
 * Shows, as a sheet of banners, those guides in the guides file that are marked for it.
 * `useGuidesFile` gives undefined until there is a file, and the loader stands in for the list
 * until then. Pressing a banner closes the sheet and hands the guide's URL to the inner browser
 * screen.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Text } from '@/components/basics/text/text';
import { Banner } from '@/components/cards/banner';
import type { Guide } from '@/components/pages/get-started-modal/guides';
import { useGuidesFile } from '@/components/pages/get-started-modal/use-guides-file';
import { AppleLikeModal } from '@/components/sheets/bottom-modals/apple-like-modal';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

interface BannersModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Guides to playing art on a TV. Loaded before the sheet opens. */
export function BannersModal({ isOpen, onClose }: BannersModalProps) {
  const [styles] = useStyles(createStyles);
  const file = useGuidesFile();
  // A file without data, or with no guide marked `showInPopup`, gives an empty list and so the
  // error text; the loader is for a file that isn't there yet.
  const guides = file?.data?.filter(({ showInPopup }) => showInPopup) ?? [];

  // Whether the sheet is open is the parent's state, which navigating doesn't change, so the
  // parent is told to close it as well.
  const open = ({ url = '' }: Guide) => {
    onClose();
    NavigationService.navigate('InnerBrowser', { url });
  };

  return (
    <AppleLikeModal
      isOpen={isOpen}
      onClose={onClose}
      titleText={translate('titles').bannersModal}
      closeText={translate('buttons').close}
      animationType="slide"
      contentContainerStyle={styles.sheet}
    >
      {!file && <Loader />}
      {file && (
        <ScrollView style={styles.list} contentContainerStyle={styles.content}>
          {guides.map((guide, index) => (
            <Banner key={index} data={guide} onPress={() => open(guide)} containerStyles={styles.banner} />
          ))}
          {!guides.length && <Text style={styles.empty}>{translate('alerts').oopsSomethingWrong}</Text>}
        </ScrollView>
      )}
    </AppleLikeModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    sheet: { height: '100%' },
    list: { flex: 1 },
    content: { paddingVertical: 10, gap: 20 },
    banner: { marginTop: 0 },
    empty: {
      padding: 28,
      textAlign: 'center',
      fontFamily: FONTS.book,
      fontSize: 16,
      color: colors.text,
    },
  });
