import { createContext, useContext } from 'react';

/** How often the page around has begun to load anew: its parts then ask again for what they still lack. */
export const PageReloads = createContext(0);

export const usePageReloads = () => useContext(PageReloads);
