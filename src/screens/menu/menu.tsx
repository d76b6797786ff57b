/*
 * Lays out the menu screen: a fixed header above a scrolling column of rows, with the carousel of
 * guides after them. Rows either navigate, open a modal through the store or start a support chat.
 * Those that lead to a tab go through goToTab, which leaves the menu first; the displays and
 * editorial rows navigate straight from it. While the screen has focus, an effect also controls
 * the chat's floating button.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { openChat } from '@/alerts/open-chat';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { MenuButton } from '@/components/controls/menu-button';
import { GetStartedCarousel } from '@/components/pages/get-started-modal/get-started-carousel';
import { MenuEnvSelect } from '@/components/pages/menu-env-select/menu-env-select';
import { useCross } from '@/hooks/use-cross';
import { DISPLAY_ORIGINS } from '@/messaging/analytics/names';
import { MODAL_KEYS } from '@/models/modal-keys';
import { setChatLauncherVisible, writeToSupport } from '@/platform/support-chat';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { openModal } from '@/store/modals';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { ArtTourRow } from './art-tour-row';
import { goToTab } from './go-to-tab';
import { LogOutButton } from './log-out-button';
import { PersonRow } from './person-row';
import { SettingsSection } from './settings-section';
import { Socials } from './socials';
import { SupportSection } from './support-section';
import { UploadRow } from './upload-row';
import { WalletsSection } from './wallets-section';

/** Shows the chat's floating button on this screen only, and not over the guides. */
function useChatLauncher() {
  const isFocused = useIsFocused();
  const areGuidesOpen = useAppSelector(({ getStartedModal }) => getStartedModal.isModalGuidesOpen);
  // Both conditions are folded into one boolean, so the effect below reruns only when the outcome
  // changes. Opening the guides on the focused menu turns it from true to false, which runs the
  // cleanup.
  const isShown = isFocused && !areGuidesOpen;
  useEffect(() => {
    if (!isShown) return;
    void setChatLauncherVisible(true);
    // Runs when the menu loses focus, when the guides open and when the menu unmounts, so the
    // button doesn't stay behind on another screen. While isShown is false the effect returns
    // early and leaves the button alone.
    return () => void setChatLauncherVisible(false);
  }, [isShown]);
}

/** Links to everything except art: displays, wallets, uploads, guides, support and the account. */
export function Menu() {
  const [styles, accentColor] = useStyles(createStyles);
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const texts = translate('menu');
  // A configured name for the Home tab wins over the translated one; an empty or absent name falls
  // back to texts.discover in the row below.
  const homeText = useAppSelector(({ layouts }) => layouts.discoverLayoutConfig.homeTabText);
  // Displays come in groups, and a group can be empty, so the length of the outer list isn't
  // enough. For example, [{ devices: [] }] gives false, while one more group with a single display
  // gives true. A list that is still undefined counts as no displays.
  const hasDisplays = useAppSelector(({ remote }) =>
    Boolean(remote.devices?.some(({ devices }) => devices.length)),
  );
  useChatLauncher();
  // Shared by the X button and useCross, so both leave the menu in the same way.
  const close = () => navigation.goBack();
  useCross(close);

  // Without displays there is nothing to list, so the row leads to PlayOn instead, with a flag
  // that tells that page where the person came from.
  const openDisplays = () =>
    hasDisplays
      ? NavigationService.navigate('MyDisplays')
      : NavigationService.navigate('PlayOn', { isFromMyDisplays: true });

  // A top inset of 0 is replaced by 10, while an inset of 47 is used as it is. The bottom inset is
  // always added to 20, so 34 gives 54 and 0 gives 20. The carousel sits outside the column, so
  // the column's maximum width and side padding don't apply to it.
  return (
    <View style={styles.screen}>
      <View style={[styles.column, styles.header, { paddingTop: top || 10 }]}>
        <ScreenTitle style={styles.title}>{texts.settings}</ScreenTitle>
        <PressableOpacity aria-label={translate('buttons').close} hitSlop={10} onPress={close}>
          <Icon name="x" size={26} color={accentColor} />
        </PressableOpacity>
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom + 20 }}
      >
        <View style={styles.column}>
          <PersonRow />
          <Section>
            <MenuButton
              text={texts.scanQROnTV}
              textStyles={{ color: accentColor }}
              iconLeft="qr-scan"
              iconLeftColor={accentColor}
              onPress={() => dispatch(openModal(MODAL_KEYS.QR_READER))}
            />
            <MenuButton
              text={texts.addDisplay}
              iconLeft="add-new-display"
              onPress={() =>
                NavigationService.navigate('AddDisplay', {
                  from: translate('from').settings,
                  origin: DISPLAY_ORIGINS.SETTINGS,
                })
              }
            />
            <MenuButton
              text={texts.displays}
              iconLeft="displays"
              iconRight="chevron-right"
              onPress={openDisplays}
            />
            <WalletsSection />
            <UploadRow />
          </Section>
          <Section>
            <MenuButton
              text={homeText || texts.discover}
              iconLeft="discover"
              iconRight="chevron-right"
              onPress={() => goToTab('Home')}
            />
            <ArtTourRow />
            <MenuButton
              text={texts.search}
              iconLeft="search"
              iconRight="chevron-right"
              onPress={() => goToTab('Search')}
            />
            <MenuButton
              text={texts.myArea}
              iconLeft="My-Area-Heart"
              iconRight="chevron-right"
              onPress={() => goToTab('MyArea')}
            />
            <MenuButton
              text={texts.contactSupport}
              iconLeft="help"
              iconRight="chevron-right"
              onPress={() => openChat(writeToSupport)}
            />
            <MenuButton
              text={texts.editorial}
              iconLeft="Editorial"
              iconRight="chevron-right"
              onPress={() => NavigationService.navigate('EditorialWeb')}
            />
          </Section>
          <Section>
            <SettingsSection />
            <SupportSection />
          </Section>
          <Socials />
          <LogOutButton />
          <MenuEnvSelect />
        </View>
        <GetStartedCarousel isFromSettings />
      </ScrollView>
    </View>
  );
}

/**
 * A group of rows with a line above it. It calls useStyles itself because it is declared outside
 * Menu and can't reach the styles there.
 */
function Section({ children }: { children: ReactNode }) {
  const [styles] = useStyles(createStyles);
  return <View style={styles.section}>{children}</View>;
}

/**
 * The header and the rows both use column, which keeps their edges aligned on wide windows: it
 * fills the width up to MAX_SCREEN_WIDTH and is centred beyond that. Only the first has to add its
 * own row layout.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingBottom: 10,
    },
    title: { fontFamily: FONTS.bold, fontSize: 32, color: colors.title },
    column: { width: '100%', maxWidth: MAX_SCREEN_WIDTH, alignSelf: 'center', paddingHorizontal: 20 },
    section: { paddingVertical: 20, borderTopWidth: 1, borderTopColor: colors.separator },
  });
