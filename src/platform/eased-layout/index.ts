import { LayoutAnimation } from 'react-native';

/**
 * On iPhones, eases what moves with the next change. What appears or leaves does so at once: iPhones load a fading
 * picture anew at each frame, and fading out what stood in a window that has gone ends the app.
 */
export const easeLayout = () =>
  LayoutAnimation.configureNext({ duration: 300, update: { type: 'easeInEaseOut' } });
