/*
 * Builds the expandable section of account settings from a list of label and action pairs. Most
 * actions navigate to a page, while the voice and colour rows set local flags that open dialogs
 * rendered beside the section.
 */
import { useState } from 'react';

import { MenuButton } from '@/components/controls/menu-button';
import { lazyDialog } from '@/components/sheets/lazy-dialog';
import { ModalColorPicker } from '@/components/sheets/modal-color-picker/modal-color-picker';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { isIOS } from '@/theme/metrics';

import { MenuSection } from './menu-section';

/**
 * Created once at module level: a component made during render would have a new identity each
 * time, and React would remount it and drop its state. The dynamic import keeps the dialog's code
 * out of this module's static imports.
 */
const VoiceChooser = lazyDialog(async () => (await import('./tts-modal')).TtsModal);

export function SettingsSection() {
  const texts = translate('menu');
  const [isVoiceOpen, setIsVoiceOpen] = useState(false);
  const [isColorOpen, setIsColorOpen] = useState(false);
  // The label also serves as the React key below, so no two rows may share the same text.
  const rows = [
    { text: texts.editProfile, open: () => NavigationService.navigate('EditProfile') },
    { text: texts.manageMyAccount, open: () => NavigationService.navigate('ManageAccount') },
    {
      text: texts.myContentPreferences,
      open: () =>
        NavigationService.navigate('FavoriteThemes', {
          context: APP_CONTEXTS.MY_AREA.MY_AREA_FAVORITE_GENRES,
        }),
    },
    { text: texts.appTheme, open: () => NavigationService.navigate('AppearanceSettings') },
    { text: texts.audioGuide, open: () => setIsVoiceOpen(true) },
    // On other platforms, five taps on Home's logo open it.
    ...(isIOS ? [{ text: texts.interfaceColorSettings, open: () => setIsColorOpen(true) }] : []),
  ];
  // The dialogs are siblings of MenuSection, not children, because it unmounts its children when
  // it closes.
  return (
    <>
      <MenuSection text={texts.accountSettings} icon="user-settings">
        {rows.map(({ text, open }) => (
          <MenuButton key={text} isSubbutton text={text} onPress={open} />
        ))}
      </MenuSection>
      <VoiceChooser isOpen={isVoiceOpen} onClose={() => setIsVoiceOpen(false)} />
      <ModalColorPicker isOpen={isColorOpen} toggleModal={() => setIsColorOpen(false)} />
    </>
  );
}
