import * as Sentry from '@sentry/react-native';

import type { CrashReportOptions } from './index';

export type { CrashEvent, CrashReportOptions } from './index';

export function reportCaught(error: unknown) {
  Sentry.captureException(error);
}

export function startCrashReports({ dsn, env, beforeSend }: CrashReportOptions) {
  Sentry.init({ dsn, debug: false, initialScope: { tags: { env } }, beforeSend });
}
