import { NavigationService } from '@/routes/navigation-service';

/** Closes the menu first: navigating from inside it would show the page that was last open in the tab. */
export function goToTab(tab: 'Home' | 'Search' | 'MyArea') {
  NavigationService.back();
  NavigationService.navigate(tab);
}
