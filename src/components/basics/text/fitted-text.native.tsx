export { Text as FittedText } from 'react-native';
