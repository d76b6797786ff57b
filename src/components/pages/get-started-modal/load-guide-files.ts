import { getFirstUXCarouselURL, getTooltipsURL, readPublishedFile } from '@/api/configuration-files';
import { MODAL_KEYS } from '@/models/modal-keys';
import { type GetStartedModalState, setGetStartedData } from '@/store/get-started-modal';
import { closeModal } from '@/store/modals';
import { store } from '@/store/store';
import { setTooltips, type TooltipsFile } from '@/store/tooltips';

/** Delay before tooltips may appear on the first screen, in milliseconds. */
const TOOLTIPS_DELAY = 1000;

/** Loads the texts and slides for new people, once for each run of the app. */
export async function loadGuideFiles() {
  try {
    const tooltips = await readPublishedFile<TooltipsFile>(getTooltipsURL());
    setTimeout(() => store.dispatch(setTooltips(tooltips)), TOOLTIPS_DELAY);
    store.dispatch(
      setGetStartedData(await readPublishedFile<Partial<GetStartedModalState>>(getFirstUXCarouselURL())),
    );
  } catch {
    store.dispatch(closeModal(MODAL_KEYS.FIRST_TIME_UX));
  }
}
