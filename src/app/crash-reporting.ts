import { getSmallUrl } from '@/environment/environment';
import { CRASH_REPORTS_DSN } from '@/environment/settings';
import { startCrashReports, type CrashEvent } from '@/platform/crash-reports';
import { getItem, removeItem } from '@/platform/storage';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';

/** Errors of requests without a connection: from Expo's `fetch`, and from React Native's, which some libraries use. */
const LOST_CONNECTION = /^fetch failed: |Network request failed/;

const isLostConnection = ({ exception }: CrashEvent) =>
  exception?.values?.some(({ value }) => LOST_CONNECTION.test(value ?? ''));

/** Adds the signed-in person and their last visited screens. */
export async function completeReport<T extends CrashEvent>(event: T): Promise<T | null> {
  if (isLostConnection(event)) return null;
  // The developer menu ends the app on purpose.
  if (await getItem('restart').catch(() => null)) {
    void removeItem('restart');
    return null;
  }
  const { id, email, display_name: name } = store.getState().userData;
  const visited = { 'Last Visited Screens': NavigationService.getLastVisitedScreens() };
  return { ...event, user: { ...(id ? { id, email, name } : event.user), ...visited } };
}

/** The app runs on even if crash reporting fails to start. */
export function startCrashReporting(storedApi: string | null) {
  try {
    startCrashReports({
      dsn: CRASH_REPORTS_DSN,
      env: storedApi ?? getSmallUrl(),
      beforeSend: completeReport,
    });
  } catch {
    // Nothing is left to report this to.
  }
}
