import type { NavigationAction, NavigationState, ParamListBase, Router } from '@react-navigation/native';

/** A move by route name. `RESET_TO` leaves the route alone in its stack, so that nothing leads back from it. */
export interface Move {
  type: 'NAVIGATE' | 'PUSH' | 'RESET_TO';
  payload: { name: string; params?: object };
}

const MOVES = new Set<string>(['NAVIGATE', 'PUSH', 'RESET_TO'] satisfies Move['type'][]);

/** Whether the router at the root makes this move; one that names its navigator belongs to that navigator. */
export const isMove = (action: NavigationAction): action is NavigationAction & Move =>
  MOVES.has(action.type) && action.target === undefined;

/**
 * For every navigator below the root (`UNSTABLE_router`): it declines the moves, so that a screen's own
 * `navigation.navigate` finds its way by the same rules as `NavigationService.navigate`.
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
