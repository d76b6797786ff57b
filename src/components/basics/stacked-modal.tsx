export { Modal as StackedModal } from 'react-native';
