import { useEffect, useRef, useState } from 'react';

import { MODAL_KEYS } from '@/models/modal-keys';
import { setItem } from '@/platform/storage';
import { NavigationService } from '@/routes/navigation-service';
import { toggleModalGuides } from '@/store/get-started-modal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeModal, matchesModal } from '@/store/modals';

import { FirstTimeCarousel } from './first-time-carousel';
import { loadGuideFiles } from './load-guide-files';

const { FIRST_TIME_UX, UNAUTH_FIRST_TIME_UX } = MODAL_KEYS;

/** One dialog has to be gone before the next may open. */
const GUIDES_DELAY = 100;

/** The first-time carousel, over whatever screen it finds. At Home it leads over to the guides. */
export function ModalGetStarted() {
  const dispatch = useAppDispatch();
  const openedModal = useAppSelector(({ modals }) => modals.openedModal);
  const { slides, landingPageSlides } = useAppSelector(({ getStartedModal }) => getStartedModal);
  const userId = useAppSelector(({ userData }) => userData.id);
  const homeLayout = useAppSelector(({ layouts }) => layouts.discoverLayout);
  // Each opening is a carousel of its own, even when the same one is next in the queue.
  const [opening, setOpening] = useState(0);
  const furthestRef = useRef(0);

  useEffect(() => void loadGuideFiles(), []);

  const key = [FIRST_TIME_UX, UNAUTH_FIRST_TIME_UX].find((candidate) => matchesModal(openedModal, candidate));
  const shown = key === FIRST_TIME_UX ? slides : landingPageSlides;
  if (!key || !shown.length) return null;

  const isHome = NavigationService.getCurrentRoute()?.routeName === 'Home';
  // Not every kind of member has them at Home.
  const areGuidesNext = isHome && homeLayout.some(({ type }) => type === 'how-to-carousel');

  const close = () => {
    setOpening(opening + 1);
    dispatch(closeModal(key));
  };
  const goOnToGuides = () => {
    close();
    setTimeout(() => dispatch(toggleModalGuides()), GUIDES_DELAY);
  };
  const finish = () => {
    void setItem(`get_started_${userId ?? 'visitor'}`, 'true');
    if (areGuidesNext) goOnToGuides();
    else close();
  };

  return (
    <FirstTimeCarousel
      key={opening}
      slides={shown}
      furthestRef={furthestRef}
      onClose={close}
      onFinish={finish}
      onPullPastEnd={areGuidesNext ? goOnToGuides : undefined}
    />
  );
}
