import { useEffect, useRef, useState } from 'react';

import { MODAL_KEYS } from '@/models/modal-keys';
import { setItem } from '@/platform/storage';
import { NavigationService } from '@/routes/navigation-service';
import { toggleModalGuides } from '@/store/get-started-modal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeModal, matchesModal } from '@/store/modals';
import { isIOS } from '@/theme/metrics';

import { FirstTimeCarousel, type FirstTimeCarouselProps } from './first-time-carousel';
import { loadGuideFiles } from './load-guide-files';

const { FIRST_TIME_UX, UNAUTH_FIRST_TIME_UX } = MODAL_KEYS;

/** The previous modal must have closed before the next can open, which takes longest on iOS. In milliseconds. */
const GUIDES_DELAY = isIOS ? 600 : 100;

/** The introduction for new people, above any screen. */
export function ModalGetStarted() {
  const dispatch = useAppDispatch();
  const openedModal = useAppSelector(({ modals }) => modals.openedModal);
  const { slides, landingPageSlides } = useAppSelector(({ getStartedModal }) => getStartedModal);
  // Each opening mounts a new introduction, even if the same one is next in the queue.
  const [opening, setOpening] = useState(0);
  const furthestRef = useRef(0);

  useEffect(() => void loadGuideFiles(), []);

  const key = [FIRST_TIME_UX, UNAUTH_FIRST_TIME_UX].find((candidate) => matchesModal(openedModal, candidate));
  const shown = key === FIRST_TIME_UX ? slides : landingPageSlides;
  if (!key || !shown.length) return null;

  const close = () => {
    setOpening(opening + 1);
    dispatch(closeModal(key));
  };
  return <Introduction key={opening} slides={shown} furthestRef={furthestRef} onClose={close} />;
}

type IntroductionProps = Pick<FirstTimeCarouselProps, 'slides' | 'furthestRef' | 'onClose'>;

/** One opening of the carousel; at Home the guides follow it. */
function Introduction({ onClose, ...carousel }: IntroductionProps) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ userData }) => userData.id);
  const homeLayout = useAppSelector(({ layouts }) => layouts.discoverLayout);
  const [isHome] = useState(() => NavigationService.getCurrentRoute()?.routeName === 'Home');
  // Not every kind of member has guides at Home.
  const areGuidesNext = isHome && homeLayout.some(({ type }) => type === 'how-to-carousel');

  const goOnToGuides = () => {
    onClose();
    setTimeout(() => dispatch(toggleModalGuides()), GUIDES_DELAY);
  };
  const finish = () => {
    void setItem(`get_started_${userId ?? 'visitor'}`, 'true');
    if (areGuidesNext) goOnToGuides();
    else onClose();
  };

  return (
    <FirstTimeCarousel
      {...carousel}
      onClose={onClose}
      onFinish={finish}
      onPullPastEnd={areGuidesNext ? goOnToGuides : undefined}
    />
  );
}
