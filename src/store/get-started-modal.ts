/*
 * Holds the texts and slides of the first-time guides together with two flags for what is visible.
 * The content is merged in from one payload, while the flags are flipped by toggles. There is no
 * rule for the shared reset, so content and flags stay as they are through it.
 */
import { createAction, createReducer } from './build-slice';

/** A slide of the published first-time carousel: a glyph in a circle or a picture, over two texts. */
export interface GetStartedSlide {
  iconName?: string;
  iconColor?: string;
  circleBackground?: string;
  imageURL?: string;
  title?: string;
  text?: string;
}

export interface GetStartedModalState {
  slides: GetStartedSlide[];
  landingPageSlides: GetStartedSlide[];
  mobileLandingPageGuideButtonText: string | null;
  mobileSidemenuGuideButtonText: string | null;
  isModalGuidesOpen: boolean;
  isGetStartedCarouselVisible: boolean;
}

const initialState: GetStartedModalState = {
  slides: [],
  landingPageSlides: [],
  mobileLandingPageGuideButtonText: null,
  mobileSidemenuGuideButtonText: null,
  isModalGuidesOpen: false,
  isGetStartedCarouselVisible: true,
};

export const setGetStartedData = createAction<Partial<GetStartedModalState>>('SET_GET_STARTED_DATA');
export const toggleGetStartedCarousel = createAction('TOGGLE_GET_STARTED_CAROUSEL');
export const toggleModalGuides = createAction('TOGGLE_MODAL_GUIDES');

export const getStartedModalReducer = createReducer(initialState, (on) => {
  // Fields missing from the payload keep their values. Its type also admits the two flags, so data
  // that contains them would set them.
  on(setGetStartedData, (state, file) => ({ ...state, ...file }));
  // The carousel starts visible, so the first dispatch hides it and a second brings it back.
  on(toggleGetStartedCarousel, (state) => ({
    ...state,
    isGetStartedCarouselVisible: !state.isGetStartedCarouselVisible,
  }));
  on(toggleModalGuides, (state) => ({ ...state, isModalGuidesOpen: !state.isModalGuidesOpen }));
});
