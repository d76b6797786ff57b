export { Text as MiddleCutText } from 'react-native';
