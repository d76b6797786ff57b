/** For cards that can be dragged and pressed: browsers also report a press when a mouse drag ends. */
import { Gesture } from 'react-native-gesture-handler';

let isDragged = false;

export const createDrag = () =>
  Gesture.Pan()
    .runOnJS(true)
    .onStart(() => {
      isDragged = true;
    })
    .onFinalize(() => {
      // The press event comes in the same tick as the end of the drag.
      setTimeout(() => {
        isDragged = false;
      }, 0);
    });

export function unlessDragged(press: () => void) {
  if (!isDragged) press();
}
