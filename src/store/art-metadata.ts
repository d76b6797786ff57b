/*
 * Keeps the lists by which art can be browsed: themes, categories and mood channels. Each setter
 * replaces its own list whole, in the order it was given, and the shared reset empties all three.
 */
import type { ArtTheme, Category } from '@/models/theme';

import { createAction, createReducer } from './build-slice';
import { reset } from './reset';

export interface MoodOrMoment {
  /** A channel's id. */
  id: number;
  thumbnailPath: string;
  text: string;
  textColor?: string;
  amount?: number;
}

export interface ArtMetadataState {
  themes: ArtTheme[];
  categories: Category[];
  moodsMoments: MoodOrMoment[];
}

/**
 * An empty list may mean "not loaded yet" or "loaded, but nothing there": the state doesn't tell
 * these apart.
 */
const initialState: ArtMetadataState = { themes: [], categories: [], moodsMoments: [] };

export const setThemes = createAction<ArtTheme[]>('SET_THEMES');
export const setCategories = createAction<Category[]>('SET_CATEGORIES');
export const setMoodsMoments = createAction<MoodOrMoment[]>('SET_MOODS_MOMENTS');

export const artMetadataReducer = createReducer(initialState, (on) => {
  on(setThemes, (state, themes) => ({ ...state, themes }));
  on(setCategories, (state, categories) => ({ ...state, categories }));
  on(setMoodsMoments, (state, moodsMoments) => ({ ...state, moodsMoments }));
  on(reset, () => initialState);
});
