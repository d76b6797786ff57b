/** Screen readers on phones go by the places on the screen. */
export { View as ListCell } from 'react-native';
