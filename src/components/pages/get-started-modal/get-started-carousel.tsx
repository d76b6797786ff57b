import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useDidUpdate } from '@/hooks/use-did-update';
import { logViewGetStartedDialog } from '@/messaging/analytics/account-events';
import { MODAL_ORIGINS } from '@/messaging/analytics/names';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { toggleModalGuides } from '@/store/get-started-modal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { isIOS } from '@/theme/metrics';

import { GetStartedModal } from './get-started-modal';
import { getPages, getSectionGuides, type Guide } from './guides';
import { GuidesSection, SkeletonGuidesSection } from './guides-section';
import { GuidesSheet } from './guides-sheet';
import { useGuidesFile } from './use-guides-file';

/** iOS can't open a modal while another one is closing. In milliseconds. */
const CLOSING_TIME = isIOS ? 600 : 0;

interface GetStartedCarouselProps {
  /** True in the menu, which only opens the sheet; Home shows the section too. */
  isFromSettings?: boolean;
  autoScrollInterval?: number;
}

/** Short guides to the service: a row of cards, a list of all of them, and the sheet that shows them. */
export function GetStartedCarousel({
  isFromSettings = false,
  autoScrollInterval = 5000,
}: GetStartedCarouselProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isSheetAsked = useAppSelector(({ getStartedModal }) => getStartedModal.isModalGuidesOpen);
  const isSectionVisible = useAppSelector(
    ({ getStartedModal }) => getStartedModal.isGetStartedCarouselVisible,
  );
  const file = useGuidesFile();
  const [page, setPage] = useState(0);
  const [isListOpen, setIsListOpen] = useState(false);

  const guides = file?.data ?? [];
  const pages = getPages(guides);
  const isEmpty = getSectionGuides(guides).length === 0;
  // Home and the menu share the flag: only the one in front shows the sheet.
  const isSheetOpen = isSheetAsked && isFocused;
  const isSheetMissing = isSheetOpen && file !== undefined && (isEmpty || !pages.length);

  const toggleSheet = () => dispatch(toggleModalGuides());

  const giveUp = useEffectEvent(() => {
    toggleSheet();
    showShortToast(translate('alerts').someErrorHappened);
  });
  useEffect(() => {
    if (isSheetMissing) giveUp();
  }, [isSheetMissing]);

  // Otherwise the sheet would open on the next screen that has one.
  useDidUpdate(() => {
    if (!isFocused && isSheetAsked) toggleSheet();
  }, [isFocused]);

  const hasSection = !isFromSettings && isSectionVisible;
  if (!file && hasSection) return <SkeletonGuidesSection />;
  if (isEmpty) return null;

  const openGuide = (guide: Guide) => {
    setPage(Math.max(0, pages.indexOf(guide)));
    toggleSheet();
  };

  const pressCard = (guide: Guide) => {
    if (!guide.openGetStartedModal) return openGuide(guide);
    NavigationService.navigate('Tour');
    logViewGetStartedDialog(MODAL_ORIGINS.DISCOVER);
  };

  const pressInList = (guide: Guide) => {
    setIsListOpen(false);
    setTimeout(() => openGuide(guide), CLOSING_TIME);
  };

  return (
    <>
      {hasSection && file && (
        <GuidesSection
          file={file}
          autoScrollInterval={autoScrollInterval}
          isInFront={isFocused && !isSheetAsked}
          onMore={() => setIsListOpen(true)}
          onGuidePress={pressCard}
        />
      )}
      {pages.length > 0 && (
        <GuidesSheet
          isOpen={isSheetOpen}
          pages={pages}
          page={Math.min(page, pages.length - 1)}
          onPageChange={setPage}
          onClose={toggleSheet}
        />
      )}
      <GetStartedModal
        isOpened={isListOpen}
        onClose={() => setIsListOpen(false)}
        title={file?.title}
        data={guides}
        onGuidePress={pressInList}
      />
    </>
  );
}
