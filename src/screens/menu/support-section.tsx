/*
 * Builds the expandable support section, whose rows lead to the feedback form, a chat, the help
 * pages, an optional tour and the guides. The tour's label and the carousel's visibility come from
 * the getStartedModal slice, which the last row also updates.
 */
import { openChat } from '@/alerts/open-chat';
import { MenuButton } from '@/components/controls/menu-button';
import { openSupportMessenger } from '@/platform/support-chat';
import { NavigationService } from '@/routes/navigation-service';
import { toggleGetStartedCarousel, toggleModalGuides } from '@/store/get-started-modal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

import { MenuSection } from './menu-section';

export function SupportSection() {
  const dispatch = useAppDispatch();
  const texts = translate('menu');
  // This text is both the label and the switch: when it is empty or absent, the tour row isn't
  // rendered.
  const tourText = useAppSelector(({ getStartedModal }) => getStartedModal.mobileSidemenuGuideButtonText);
  const isCarouselVisible = useAppSelector(
    ({ getStartedModal }) => getStartedModal.isGetStartedCarouselVisible,
  );
  // The carousel's action is a toggle, so it is dispatched only while the carousel is hidden;
  // sending it regardless would hide one that is already showing.
  const openGuides = () => {
    dispatch(toggleModalGuides());
    // Shows the guides on Home again, too.
    if (!isCarouselVisible) dispatch(toggleGetStartedCarousel());
  };
  return (
    <MenuSection text={texts.support} icon="support">
      <MenuButton
        isSubbutton
        text={texts.leaveFeedback}
        onPress={() => NavigationService.navigate('Support', { type: 'feedback' })}
      />
      <MenuButton isSubbutton text={texts.contactSupport} onPress={() => openChat(openSupportMessenger)} />
      <MenuButton isSubbutton text={texts.helpCenter} onPress={() => NavigationService.navigate('FAQ')} />
      {tourText && (
        <MenuButton isSubbutton text={tourText} onPress={() => NavigationService.navigate('Tour')} />
      )}
      <MenuButton isSubbutton text={texts.getStartedWithOrvo} onPress={openGuides} />
    </MenuSection>
  );
}
