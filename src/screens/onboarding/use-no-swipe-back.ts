import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** Disables the swipe from the edge that leaves a screen on iOS. */
export function useNoSwipeBack() {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
}
