import { appendFileSync, copyFileSync, mkdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { mergeContents } from '@expo/config-plugins/build/utils/generateCode';
import { type ConfigPlugin, IOSConfig, withAppDelegate, withDangerousMod } from 'expo/config-plugins';

/** The name that `platform/push` gives the client. */
const NOTIFICATION_ICON = 'ic_notification.xml';

const CLIENT_HEADER = '#import <PushyRN/PushyModule.h>\n';

// The client's header doesn't declare these methods, so it is typed as an app delegate. Only the client calls the
// completion handler of the last one, as iOS allows a single call; without a window none of our code runs that could
// take the message.
const PUSH_CALLS = `
  private var pushClient: UIApplicationDelegate { PushyModule.getSharedPushyInstance() }

  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    pushClient.application?(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
    IntercomModule.setDeviceToken(deviceToken)
    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
  }

  public override func application(
    _ application: UIApplication,
    didFailToRegisterForRemoteNotificationsWithError error: Error
  ) {
    pushClient.application?(application, didFailToRegisterForRemoteNotificationsWithError: error)
    super.application(application, didFailToRegisterForRemoteNotificationsWithError: error)
  }

  public override func application(
    _ application: UIApplication,
    didReceiveRemoteNotification userInfo: [AnyHashable: Any],
    fetchCompletionHandler completionHandler: @escaping (UIBackgroundFetchResult) -> Void
  ) {
    guard window != nil else { return completionHandler(.noData) }
    pushClient.application?(
      application, didReceiveRemoteNotification: userInfo, fetchCompletionHandler: completionHandler)
  }
`;

/** Forwards the app delegate's push calls to the push client and the support chat. */
const withPushCalls: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    delegate.modResults.contents = mergeContents({
      src: delegate.modResults.contents,
      newSrc: PUSH_CALLS,
      tag: 'push-calls',
      anchor: /\/\/ Linking API/,
      offset: 0,
      comment: '//',
    }).contents;
    return delegate;
  });

/** The client is written in Objective-C: Swift needs its header in the bridging header. */
const withClientHeader: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      const folder = IOSConfig.Paths.getSourceRoot(project.modRequest.projectRoot);
      const header = join(folder, `${basename(folder)}-Bridging-Header.h`);
      if (!readFileSync(header, 'utf8').includes(CLIENT_HEADER)) appendFileSync(header, CLIENT_HEADER);
      return project;
    },
  ]);

const withNotificationIcon: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    ({ modRequest, ...project }) => {
      const folder = join(modRequest.platformProjectRoot, 'app/src/main/res/drawable');
      mkdirSync(folder, { recursive: true });
      copyFileSync(
        join(modRequest.projectRoot, 'src/assets/app-icon', NOTIFICATION_ICON),
        join(folder, NOTIFICATION_ICON),
      );
      return { modRequest, ...project };
    },
  ]);

const withPush: ConfigPlugin = (config) => withNotificationIcon(withClientHeader(withPushCalls(config)));

export default withPush;
