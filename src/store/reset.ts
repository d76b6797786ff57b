import { createAction } from './build-slice';

/**
 * Ends a session: every slice that belongs to the person returns to its initial state. The empty payload is needed, as
 * `myArea` ignores actions without one.
 */
export const reset = createAction('RESET', () => ({}));
