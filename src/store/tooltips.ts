import { createAction, createReducer } from './build-slice';
import { reset } from './reset';

export interface Tooltip {
  relatesToKey: string;
  priority: number;
}

export interface TooltipsState {
  tooltipsToShow: Tooltip[];
  maxTooltipsToShowPerSession: number;
  /** The tips of the Collect screen, by section. */
  collectTooltips: Record<string, unknown>;
}

/** The published file of tooltips. */
export interface TooltipsFile {
  tooltips: Tooltip[];
  maxTooltipsToShowPerSession: number;
}

const initialState: TooltipsState = {
  tooltipsToShow: [],
  maxTooltipsToShowPerSession: 0,
  collectTooltips: {},
};

export const setTooltips = createAction<TooltipsFile>('SET_TOOLTIPS');
export const setCollectTooltips = createAction<TooltipsState['collectTooltips']>('SET_COLLECT_TOOLTIPS');

export const tooltipsReducer = createReducer(initialState, (on) => {
  on(setTooltips, (state, { tooltips, maxTooltipsToShowPerSession }) => ({
    ...state,
    tooltipsToShow: tooltips,
    maxTooltipsToShowPerSession,
  }));
  on(setCollectTooltips, (state, collectTooltips) => ({ ...state, collectTooltips }));
  on(reset, () => initialState);
});
