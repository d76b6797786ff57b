import {
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type Router,
  StackActions,
} from '@react-navigation/native';

import type { RouteName } from './route-names';
import type { RouteParams } from './route-params';

/** Navigation by route name. `RESET_TO` removes all other routes of the stack, so that there is no way back. */
export interface Move {
  type: 'NAVIGATE' | 'PUSH' | 'RESET_TO';
  payload: { name: string; params?: object };
}

const MOVES = new Set<string>(['NAVIGATE', 'PUSH', 'RESET_TO'] satisfies Move['type'][]);

/** Whether the root router handles the action; one with a `target` belongs to that navigator. */
export const isMove = (action: NavigationAction): action is NavigationAction & Move =>
  MOVES.has(action.type) && action.target === undefined;

/**
 * `UNSTABLE_router` of every navigator below the root: leaves moves to the root router, so that a screen's
 * own `navigation.navigate` follows the same rules as `NavigationService.navigate`.
 */
export function leaveMovesToRoot<
  State extends NavigationState<ParamListBase>,
  Action extends NavigationAction,
>(router: Router<State, Action>): Partial<Router<State, Action>> {
  return {
    getStateForAction: (state, action, options) =>
      isMove(action) ? null : router.getStateForAction(state, action, options),
  };
}

/** `StackActions.replace` with typed params. */
export const replaceWith = <Name extends RouteName>(name: Name, params?: RouteParams[Name]) =>
  StackActions.replace(name, params);
