import { getSmallUrl } from '@/environment/environment';
import { CRASH_REPORTS_DSN } from '@/environment/settings';
import type { User } from '@/models/member';
import { startCrashReports, type CrashEvent } from '@/platform/crash-reports';
import { getFromAsyncStorage, getItem, removeItem } from '@/platform/storage';
import { NavigationService } from '@/routes/navigation-service';

const isLostConnection = ({ exception }: CrashEvent) =>
  exception?.values?.some(
    ({ type, value }) => type === 'TypeError' && value?.includes('Network request failed'),
  );

/** Names the person who was signed in when the app started, and the last screens that they saw. */
export const createReportFilter =
  (user: User | null) =>
  async <T extends CrashEvent>(event: T): Promise<T | null> => {
    if (isLostConnection(event)) return null;
    // The developer menu ends the app on purpose.
    if (await getItem('restart').catch(() => null)) {
      void removeItem('restart');
      return null;
    }
    const person = user && { email: user.email, id: user.id, name: user.display_name };
    const visited = { 'Last Visited Screens': NavigationService.getLastVisitedScreens() };
    return { ...event, user: { ...(person ?? event.user), ...visited } };
  };

/** Whether or not reports can be sent, the app runs on. */
export async function startCrashReporting(storedApi: string | null) {
  try {
    const user = await getFromAsyncStorage<User>('userData');
    startCrashReports({
      dsn: CRASH_REPORTS_DSN,
      env: storedApi ?? getSmallUrl(),
      beforeSend: createReportFilter(user),
    });
  } catch {
    // Nobody can be told.
  }
}
