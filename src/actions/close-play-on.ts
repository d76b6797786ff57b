import { NavigationService } from '@/routes/navigation-service';

/** Leaves the screen that chooses a display, unless the person is somewhere else by now; whether they were there. */
export function closePlayOn(): boolean {
  const isInFront = NavigationService.getCurrentRoute()?.routeName === 'PlayOn';
  if (isInFront) NavigationService.back();
  return isInFront;
}
