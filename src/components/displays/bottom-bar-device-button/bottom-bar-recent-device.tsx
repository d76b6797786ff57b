import { latePart } from '@/components/basics/late-part';

/** The controlled display or, without one, the last used, above the tab bar. */
export const BottomBarRecentDevice = latePart(
  async () => (await import('./recent-device-button')).RecentDeviceButton,
);
