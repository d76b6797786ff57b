import { createAction } from './build-slice';

/** Ends a session: every slice that belongs to the person returns to its initial state. */
export const reset = createAction('RESET');
