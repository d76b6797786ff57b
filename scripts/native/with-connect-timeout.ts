import { mergeContents } from '@expo/config-plugins/build/utils/generateCode';
import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

const NETWORK = 'com.facebook.react.modules.network.OkHttpClientProvider';

const CLIENT = `
    ${NETWORK}.setOkHttpClientFactory {
      ${NETWORK}.createClientBuilder()
        .connectTimeout(10, java.util.concurrent.TimeUnit.SECONDS)
        .build()
    }
`;

/**
 * React Native's client waits for a connection without a limit, and tries a host's next address only once the first has
 * failed: behind a network that drops what it can't pass on, every call would hang. This one has no cache of responses:
 * pictures load through it too, and have their own.
 */
const withConnectTimeout: ConfigPlugin = (config) =>
  withMainApplication(config, (application) => {
    const src = application.modResults.contents;
    application.modResults.contents = mergeContents({
      src,
      newSrc: CLIENT,
      tag: 'connect-timeout',
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '//',
    }).contents;
    return application;
  });

export default withConnectTimeout;
