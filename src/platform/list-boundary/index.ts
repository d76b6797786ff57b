/**
 * Wraps modals and other layers opened from within a list. Without it React Native Web treats a list inside them as
 * nested in the outer one: it doesn't scroll, and loses its margins. On phones modals reset this context themselves.
 */
export { VirtualizedListContextResetter as ListBoundary } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
