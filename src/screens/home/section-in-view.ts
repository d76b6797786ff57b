import { createContext, useContext } from 'react';

/** Whether a section is on screen; Home provides it to each of its sections. */
export const SectionInView = createContext(false);

/**
 * True while the calling section is on screen and Home is focused. A carousel only knows which cards are
 * within its own bounds; it may mount players only while this is true as well.
 */
export const useIsSectionInView = () => useContext(SectionInView);
