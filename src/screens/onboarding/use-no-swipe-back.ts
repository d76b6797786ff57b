import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** On iOS a swipe from the edge leaves a screen. */
export function useNoSwipeBack() {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
}
