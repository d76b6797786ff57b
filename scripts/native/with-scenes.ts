import { mergeContents } from '@expo/config-plugins/build/utils/generateCode';
import { type ConfigPlugin, withAppDelegate, withInfoPlist } from 'expo/config-plugins';
import withBuildProperties from 'expo-build-properties';

const NAME = 'SceneDelegate';

// The push client takes the notification among the launch options for the one that was tapped. With scenes, only the
// scene knows that one: the launch options may name one that nobody has seen.
// The support chat opens its notices when iOS reports the tap to the notification centre's delegate. For a tap that
// launches the app, that delegate must be set before the launch ends; the client itself sets it only once it listens.
// This also creates the client, which must happen on the main thread.
const OWN_LAUNCH = `    NotificationCenter.default.removeObserver(PushyModule.self as AnyObject)
    UNUserNotificationCenter.current().delegate = PushyModule.getSharedPushyInstance()`;

// On iPads, the minimal window controls get a strip of their own, above the buttons of our headers.
const SCENE_DELEGATE = `
@objc(${NAME})
class ${NAME}: ExpoAppSceneDelegate {
  override func scene(
    _ scene: UIScene,
    willConnectTo session: UISceneSession,
    options connectionOptions: UIScene.ConnectionOptions
  ) {
    if let tap = connectionOptions.notificationResponse {
      let key = UIApplication.LaunchOptionsKey.remoteNotification.rawValue
      PushyModule.didFinishLaunching(options: [key: tap.notification.request.content.userInfo])
    }
    super.scene(scene, willConnectTo: session, options: connectionOptions)
  }

  @available(iOS 26.0, *)
  func preferredWindowingControlStyle(for windowScene: UIWindowScene) -> UIWindowScene.WindowingControlStyle {
    .minimal
  }
}
`;

const withSceneDelegate: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    const add = (tag: string, anchor: RegExp, newSrc: string) => {
      const src = delegate.modResults.contents;
      const place = { anchor, offset: 0, comment: '//' };
      delegate.modResults.contents = mergeContents({ src, newSrc, tag, ...place }).contents;
    };
    add('own-launch', /let delegate = ReactNativeDelegate\(\)/, OWN_LAUNCH);
    add('scene-delegate', /class ReactNativeDelegate/, SCENE_DELEGATE);
    return delegate;
  });

const withOwnClass: ConfigPlugin = (config) =>
  withInfoPlist(config, (plist) => {
    const manifest = JSON.stringify(plist.modResults.UIApplicationSceneManifest);
    plist.modResults.UIApplicationSceneManifest = JSON.parse(
      manifest.replace('EXExpoAppSceneDelegate', NAME),
    );
    return plist;
  });

/** Expo's part accepts only a manifest of its own, so the one of an earlier run is removed. */
const withoutManifest: ConfigPlugin = (config) =>
  withInfoPlist(config, (plist) => {
    delete plist.modResults.UIApplicationSceneManifest;
    return plist;
  });

/** From iOS 27 on, the system ends apps without scenes at launch. What is added last changes the files first. */
const withScenes: ConfigPlugin = (config) =>
  withoutManifest(
    withBuildProperties(withOwnClass(withSceneDelegate(config)), { ios: { enableSceneSupport: true } }),
  );

export default withScenes;
