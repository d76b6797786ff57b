import { NavigationService } from '@/routes/navigation-service';

/** Leaves the screen that chooses a display, unless the person is somewhere else by now. */
export function closePlayOn() {
  if (NavigationService.getCurrentRoute()?.routeName === 'PlayOn') NavigationService.back();
}
