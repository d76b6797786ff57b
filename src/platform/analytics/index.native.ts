import type * as amplitude from '@amplitude/analytics-react-native';

import type * as browser from './index';

export type { EventProperties, EventValue, UserChanges } from './index';

type Client = typeof amplitude;

let loading: Promise<Client> | undefined;

/** Loads the client on first use; calls made meanwhile run in order once it has loaded. */
function withClient(use: (client: Client) => unknown) {
  loading ??= import('@amplitude/analytics-react-native');
  loading.then(use).catch(() => undefined);
}

export const startAnalytics: typeof browser.startAnalytics = (projectKey) =>
  withClient((client) =>
    // By default, events of users with an id below 10,000 are rejected.
    client.init(projectKey, undefined, { trackingSessionEvents: true, minIdLength: 1 }),
  );

export const logEvent: typeof browser.logEvent = (event, properties) =>
  withClient((client) => client.track(event, properties));

export const setAnalyticsUser: typeof browser.setAnalyticsUser = (userId) =>
  withClient((client) => client.setUserId(userId));

const CHANGES = ['set', 'setOnce', 'append', 'postInsert'] as const;

export const changeUserProperties: typeof browser.changeUserProperties = (changes) =>
  withClient((client) => {
    const batch = new client.Identify();
    CHANGES.forEach((change) =>
      Object.entries(changes[change] ?? {}).forEach(([name, value]) => {
        if (value !== undefined) batch[change](name, value);
      }),
    );
    Object.entries(changes.add ?? {}).forEach(([name, value]) => batch.add(name, value));
    client.identify(batch);
  });

export const forgetAnalyticsUser: typeof browser.forgetAnalyticsUser = () =>
  withClient((client) => {
    // Reset first: clearing before it would empty the properties of the user who signs out.
    client.reset();
    client.identify(new client.Identify().clearAll());
  });

export const flushAnalytics: typeof browser.flushAnalytics = () => withClient((client) => client.flush());
