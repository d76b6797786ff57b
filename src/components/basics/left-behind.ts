import { createContext } from 'react';

/**
 * Whether the surrounding page lies so far below the shown one that it goes without pictures and films. Phones end an
 * app whose pages keep them all. Browsers manage that themselves.
 */
export const IsLeftBehind = createContext(false);
