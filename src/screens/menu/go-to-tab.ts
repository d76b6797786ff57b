import { NavigationService } from '@/routes/navigation-service';

/** The menu closes first: a move from inside it would show what lay open in the tab. */
export function goToTab(tab: 'Home' | 'Search' | 'MyArea') {
  NavigationService.back();
  NavigationService.navigate(tab);
}
