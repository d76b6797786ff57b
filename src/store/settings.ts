import { createAction, createReducer } from './build-slice';
import { reset } from './reset';

export interface SettingsState {
  /** The voice that reads descriptions aloud. */
  voiceActingStyle: string | null;
  /** The art tour plays the streams that were made for it; otherwise the ordinary previews. */
  isArtTourHLSEnabled: boolean;
  isProdAnalyticsEnabled: boolean;
  isAIButtonVisible: boolean;
  /** The verification e-mail was requested again, which hides the banner that offers it. */
  isVerificationEmailSent: boolean;
}

const initialState: SettingsState = {
  voiceActingStyle: null,
  isArtTourHLSEnabled: true,
  isProdAnalyticsEnabled: false,
  isAIButtonVisible: false,
  isVerificationEmailSent: false,
};

export const setVoiceActingStyle = createAction<string | null>('SET_VOICE_ACTING_STYLE');
export const toggleArtTourHLS = createAction('TOGGLE_ART_TOUR_HLS');
export const toggleProdAnalytics = createAction('TOGGLE_PROD_ANALYTICS');
export const toggleAIButtonVisible = createAction('TOGGLE_AI_BUTTON_VISIBLE');
export const toggleVerificationEmailSent = createAction('TOGGLE_VERIFICATION_EMAIL_SENT');

export const settingsReducer = createReducer(initialState, (on) => {
  on(setVoiceActingStyle, (state, voiceActingStyle) => ({ ...state, voiceActingStyle }));
  on(toggleArtTourHLS, (state) => ({ ...state, isArtTourHLSEnabled: !state.isArtTourHLSEnabled }));
  on(toggleProdAnalytics, (state) => ({ ...state, isProdAnalyticsEnabled: !state.isProdAnalyticsEnabled }));
  on(toggleAIButtonVisible, (state) => ({ ...state, isAIButtonVisible: !state.isAIButtonVisible }));
  on(toggleVerificationEmailSent, (state) => ({
    ...state,
    isVerificationEmailSent: !state.isVerificationEmailSent,
  }));
  on(reset, () => initialState);
});
