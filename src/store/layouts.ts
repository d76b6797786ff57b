/*
 * Stores the published layouts of Home, the key of the chosen one, and two further choices:
 * recommended artcasts and an industry. The parts are set independently. In particular, choosing a
 * preset key doesn't copy that preset's sections into the layout in use, so a change of preset
 * takes both actions.
 */
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';

import { createAction, createReducer } from './build-slice';
import { reset } from './reset';

export interface DiscoverLayoutConfig {
  homeTabText?: string;
  homeTabIcon?: string;
  /**
   * Other settings pass through untyped, so a reader has to check a value before using it.
   */
  [setting: string]: unknown;
}

export interface ArtcastsRecommendationLayout {
  ids: number[];
  /** By language code. */
  title?: Record<string, string>;
  subtitle?: Record<string, string>;
}

export interface LayoutsState {
  /** The sections of the Home preset in use. */
  discoverLayout: DiscoverLayoutItem[];
  discoverLayoutConfig: DiscoverLayoutConfig;
  artcastsRecommendationLayout: ArtcastsRecommendationLayout | null;
  /** Every published Home preset by its key. */
  discoverLayoutPresets: Record<string, DiscoverLayoutItem[]>;
  /**
   * Null until a preset is chosen. isForYouLayout compares this with "forYou", so null counts as a
   * different layout.
   */
  selectedDiscoverLayoutPresetKey: string | null;
  selectedOrganizationIndustry: string | null;
}

const initialState: LayoutsState = {
  discoverLayout: [],
  discoverLayoutConfig: {},
  artcastsRecommendationLayout: null,
  discoverLayoutPresets: {},
  selectedDiscoverLayoutPresetKey: null,
  selectedOrganizationIndustry: null,
};

/**
 * The payload is one pair, not two arguments: call it as setDiscoverLayout([sections, config]).
 * Without a prepare function, createAction passes on its first argument only.
 */
export const setDiscoverLayout =
  createAction<[sections: DiscoverLayoutItem[], config: DiscoverLayoutConfig]>('SET_DISCOVER_LAYOUT');
export const setArtcastsRecommendationLayout = createAction<ArtcastsRecommendationLayout>(
  'SET_ARTCASTS_RECOMMENDATION_LAYOUT',
);
export const setDiscoverLayoutPresets = createAction<LayoutsState['discoverLayoutPresets']>(
  'SET_DISCOVER_LAYOUT_PRESETS',
);
export const setDiscoverLayoutPresetKey = createAction<string | null>('SET_DISCOVER_LAYOUT_PRESET_KEY');
export const setSelectedOrganizationIndustry = createAction<string | null>(
  'SET_SELECTED_ORGANIZATION_INDUSTRY',
);

export const layoutsReducer = createReducer(initialState, (on) => {
  // The config is replaced along with the sections, not merged, so no setting of the previous
  // layout lingers.
  on(setDiscoverLayout, (state, [discoverLayout, discoverLayoutConfig]) => ({
    ...state,
    discoverLayout,
    discoverLayoutConfig,
  }));
  on(setArtcastsRecommendationLayout, (state, artcastsRecommendationLayout) => ({
    ...state,
    artcastsRecommendationLayout,
  }));
  on(setDiscoverLayoutPresets, (state, discoverLayoutPresets) => ({ ...state, discoverLayoutPresets }));
  on(setDiscoverLayoutPresetKey, (state, selectedDiscoverLayoutPresetKey) => ({
    ...state,
    selectedDiscoverLayoutPresetKey,
  }));
  on(setSelectedOrganizationIndustry, (state, selectedOrganizationIndustry) => ({
    ...state,
    selectedOrganizationIndustry,
  }));
  // The presets go too, so they have to be set again after a reset.
  on(reset, () => initialState);
});
