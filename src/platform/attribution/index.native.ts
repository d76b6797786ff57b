/*
 * Passes each call to the AppsFlyer client through one shared promise, which the first call
 * creates by importing the library. As calls queue on that promise, listeners added before
 * startAttribution are attached before initSdk runs. Nothing is returned to callers: results
 * arrive through the listeners, and failures are dropped.
 */
import type appsFlyer from 'react-native-appsflyer';

import type * as browser from './index';

export type { AttributionData, AttributionLinkData } from './index';

type Client = typeof appsFlyer;

let loading: Promise<Client> | undefined;

/** Loads the client on first use; calls made meanwhile run in order once it has loaded. */
function withClient(use: (client: Client) => unknown) {
  loading ??= import('react-native-appsflyer').then((module) => module.default);
  loading.then(use).catch(() => undefined);
}

function listen(
  event: 'onInstallConversionData' | 'onDeepLink',
  listener: (result: browser.AttributionLinkData) => void,
) {
  // The unsubscribe function may be called before the client has loaded. Then `remove` is still
  // empty, and `ended` keeps the listener from being attached later.
  let ended = false;
  let remove = () => {};
  withClient((client) => {
    if (!ended) remove = client[event](listener);
  });
  return () => {
    ended = true;
    remove();
  };
}

export const onInstallConversion: typeof browser.onInstallConversion = (listener) =>
  listen('onInstallConversionData', listener);

export const onAttributionLink: typeof browser.onAttributionLink = (listener) =>
  listen('onDeepLink', listener);

export const startAttribution: typeof browser.startAttribution = ({ developerKey, storeId, linkHosts }) =>
  withClient((client) => {
    client.setOneLinkCustomDomains(
      linkHosts,
      () => undefined,
      () => undefined,
    );
    // Returned so that the catch in withClient also takes a rejection of the start itself.
    return client.initSdk({
      devKey: developerKey,
      appId: storeId,
      isDebug: false,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
    });
  });

export const logAttributionEvent: typeof browser.logAttributionEvent = (event, properties) =>
  withClient((client) => client.logEvent(event, properties));

export const resolveAttributionLink: typeof browser.resolveAttributionLink = (link) =>
  withClient((client) =>
    client.performOnAppAttribution(
      link,
      () => undefined,
      () => undefined,
    ),
  );
