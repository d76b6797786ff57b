import type { ServiceControl } from './service-control';
import { until } from './until';

/** A message reaches only those who listen already. */
export const push = (service: ServiceControl, message: object) =>
  until('an app that hears the message', async () => (await service.push(message)).heardBy > 0);
