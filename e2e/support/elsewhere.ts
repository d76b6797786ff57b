import type { ServiceControl } from './service-control';
import { DEMO_MEMBER } from './sign-in';

/** Sends a request with another session of the demo member, as from a second phone. */
export async function callElsewhere(service: ServiceControl, path: string, json: object) {
  const { token } = await service.signIn(DEMO_MEMBER);
  const form = new FormData();
  form.append('json', JSON.stringify(json));
  const headers = { 'X-MyApiTokenHeader': token };
  await fetch(`${service.url}/Server${path}`, { method: 'POST', body: form, headers });
}
