/**
 * Goes around what a list opens above itself. Without it a list in there takes itself for a part of the one
 * below: it doesn't scroll, and loses its margins. On phones dialogs see to it themselves.
 */
export { VirtualizedListContextResetter as ListBoundary } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
