import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { NavigationService } from '@/routes/navigation-service';
import { setArtTourFullscreen } from '@/store/art-tour';
import { useAppDispatch } from '@/store/hooks';

/** Copies the focused tour's mode to the store; resets it when the last tour closes. */
export function useTellMode(isFill: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) dispatch(setArtTourFullscreen(isFill));
  }, [dispatch, isFill, isFocused]);
  useEffect(
    () => () => {
      // A closing tour unmounts after the one below it has come to the front.
      if (NavigationService.getCurrentRoute()?.routeName !== 'ArtTour') dispatch(setArtTourFullscreen(true));
    },
    [dispatch],
  );
}
