import { createAction, createReducer } from './build-slice';
import { reset } from './reset';

export interface Tooltip {
  relatesToKey: string;
  priority: number;
}

/** What the service says above a list of the market, and in which colours. */
export interface CollectNote {
  visible: boolean;
  text: string;
  bg: string;
  textColor: string;
  learnMoreURL: string;
}

export interface TooltipsState {
  tooltipsToShow: Tooltip[];
  maxTooltipsToShowPerSession: number;
  /** By section. */
  collectTooltips: Partial<Record<string, CollectNote>>;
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
