import type { Reducer } from 'redux';

export interface AppAction<P = unknown> {
  type: string;
  payload?: P;
}

/** Creates the actions of one `type`. */
export interface ActionCreator<Args extends unknown[], P> {
  (...args: Args): AppAction<P>;
  type: string;
}

/** `createAction('PLAY_NEXT')` takes nothing, `createAction<boolean>('SET_PAUSED')` its payload. */
export function createAction<P = void>(
  type: string,
): ActionCreator<[P] extends [void] ? [] : [payload: P], P>;
/** For a payload that is put together from several arguments. */
export function createAction<Args extends unknown[], P>(
  type: string,
  prepare: (...args: Args) => P,
): ActionCreator<Args, P>;
export function createAction(type: string, prepare?: (...args: unknown[]) => unknown) {
  const creator = (...args: unknown[]): AppAction => {
    if (prepare) return { type, payload: prepare(...args) };
    return args.length ? { type, payload: args[0] } : { type };
  };
  return Object.assign(creator, { type });
}

type Listen<S> = <P>(creator: ActionCreator<never[], P>, update: (state: S, payload: P) => S) => void;

/** Builds a reducer from one update function for each action type; other actions leave the state as it is. */
export function createReducer<S>(initialState: S, addRules: (on: Listen<S>) => void): Reducer<S, AppAction> {
  const rules = new Map<string, (state: S, payload: never) => S>();
  addRules((creator, update) => rules.set(creator.type, update));
  return (state = initialState, action) => {
    const update = rules.get(action.type);
    return update ? update(state, action.payload as never) : state;
  };
}
