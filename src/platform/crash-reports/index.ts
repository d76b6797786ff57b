/** Sends errors to the crash-reporting service. */
import { recordForService } from '../service-records';

export interface CrashEvent {
  exception?: { values?: { type?: string; value?: string }[] };
  user?: Record<string, unknown>;
}

export interface CrashReportOptions {
  dsn: string;
  /** The deployment of the service that the app talks to. */
  env: string;
  /** Can add to an event before it is sent; null drops the event. */
  beforeSend: <T extends CrashEvent>(event: T) => Promise<T | null>;
}

/** Reports an error that the app has handled. */
export function reportCaught(error: unknown) {
  window.reportError(error);
}

export function startCrashReports({ env, beforeSend }: CrashReportOptions) {
  const report = async (error: unknown) => {
    const { name: type, message: value } = error instanceof Error ? error : new Error(String(error));
    const event = await beforeSend({ exception: { values: [{ type, value }] } });
    if (event) recordForService('crash-reports', { ...event, tags: { env } });
  };
  window.addEventListener('error', ({ error, message }) => void report(error ?? message));
  window.addEventListener('unhandledrejection', ({ reason }) => void report(reason));
}
