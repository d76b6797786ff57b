import { createContext, useContext } from 'react';

/** Home says for each of its sections whether the person can see it now. */
export const SectionInView = createContext(false);

/**
 * True while the section that asks is on screen and Home is the screen in front. A carousel only knows which of
 * its cards stand between its own edges; its players may exist only while this holds as well.
 */
export const useIsSectionInView = () => useContext(SectionInView);
