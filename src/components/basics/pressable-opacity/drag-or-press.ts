/**
 * For cards that one can both drag and press: browsers report a press also where a drag with the mouse ends.
 */
import { Gesture } from 'react-native-gesture-handler';

let isDragged = false;

export const createDrag = () =>
  Gesture.Pan()
    .runOnJS(true)
    .onStart(() => {
      isDragged = true;
    })
    .onFinalize(() => {
      // The press comes in the same moment as the end of the drag.
      setTimeout(() => {
        isDragged = false;
      }, 0);
    });

export function unlessDragged(press: () => void) {
  if (!isDragged) press();
}
