import { NavigationService } from './navigation-service';

/**
 * For moves that wait for an answer: whoever went elsewhere meanwhile isn't torn away. Call it before the wait; its
 * result tells whether the same screen is still in front.
 */
export function rememberScreen() {
  const key = NavigationService.getCurrentRoute()?.key;
  return () => NavigationService.getCurrentRoute()?.key === key;
}
