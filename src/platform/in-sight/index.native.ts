import { AppState } from 'react-native';

export const isInSight = () => AppState.currentState === 'active';
