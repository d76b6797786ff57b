import type { ServiceControl } from './service-control';
import { until } from './until';

/** Sends a push message, with retries until a connected app receives it. */
export const push = (service: ServiceControl, message: object) =>
  until('an app that hears the message', async () => (await service.push(message)).heardBy > 0);
