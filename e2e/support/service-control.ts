import type { DisplayChange } from '../../service/displays/switches';
import type { Fault, LoggedRequest } from '../../service/http/control';

export type ServiceControl = ReturnType<typeof serviceControl>;

/** The test endpoints of a running local service. */
export function serviceControl(url: string) {
  const json = async <T>(path: string, method = 'GET', body?: unknown): Promise<T> => {
    const reply = await fetch(url + path, {
      method,
      ...(body !== undefined && {
        body: JSON.stringify(body),
        headers: { 'Content-Type': 'application/json' },
      }),
    });
    if (!reply.ok) throw new Error(`${method} ${path}: ${reply.status} ${await reply.text()}`);
    const text = await reply.text();
    return (text ? JSON.parse(text) : undefined) as T;
  };

  return {
    url,
    reset: () => json('/test/reset', 'POST'),
    requests: () => json<LoggedRequest[]>('/test/requests'),
    forgetRequests: () => json('/test/requests', 'DELETE'),
    fault: (fault: Fault) => json('/test/faults', 'POST', fault),
    mendFaults: () => json('/test/faults', 'DELETE'),
    /** Returns the number of connected apps. */
    push: (message: object) => json<{ heardBy: number }>('/test/push', 'POST', message),
    /** Changes a display directly, as somebody in front of it could. */
    changeDisplay: (id: number, change: DisplayChange) => json(`/test/displays/${id}`, 'POST', change),
    records: <T = unknown>(kind: string) => json<T[]>(`/test/records/${kind}`),
    forgetRecords: (kind: string) => json(`/test/records/${kind}`, 'DELETE'),
    signIn: async (member: { email: string; password: string }) => {
      const form = new FormData();
      form.append('json', JSON.stringify({ User: { ...member, accessToken: '' } }));
      const reply = await fetch(`${url}/Server/users/signIn`, { method: 'POST', body: form });
      const { data } = (await reply.json()) as { data: { token: string; titles: string[] } };
      return data;
    },
  };
}
