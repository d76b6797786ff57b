import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { setArtTourFullscreen } from '@/store/art-tour';
import { useAppDispatch } from '@/store/hooks';

/** Keeps the mode of the tour in front in the store, and the initial one while there is none. */
export function useTellMode(isFill: boolean) {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(setArtTourFullscreen(isFill));
      return () => void dispatch(setArtTourFullscreen(true));
    }, [dispatch, isFill]),
  );
}
