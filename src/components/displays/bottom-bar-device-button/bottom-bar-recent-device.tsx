import { latePart } from '@/components/basics/late-part';

/** The display that the person steers, or would steer next, above the tab bar. */
export const BottomBarRecentDevice = latePart(
  async () => (await import('./recent-device-button')).RecentDeviceButton,
);
