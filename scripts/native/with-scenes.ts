import { mergeContents } from '@expo/config-plugins/build/utils/generateCode';
import { type ConfigPlugin, withAppDelegate, withInfoPlist } from 'expo/config-plugins';
import withBuildProperties from 'expo-build-properties';

const NAME = 'SceneDelegate';

// The push client looks for a tapped notification in the launch options, where scenes don't have it. It is created here,
// on the main thread as it requires: at the launch itself it would take a silent message for a tapped one.
// On iPads, the minimal window controls get a strip of their own, above the buttons of our headers.
const SCENE_DELEGATE = `
@objc(${NAME})
class ${NAME}: ExpoAppSceneDelegate {
  override func scene(
    _ scene: UIScene,
    willConnectTo session: UISceneSession,
    options connectionOptions: UIScene.ConnectionOptions
  ) {
    _ = PushyModule.getSharedPushyInstance()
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
    delegate.modResults.contents = mergeContents({
      src: delegate.modResults.contents,
      newSrc: SCENE_DELEGATE,
      tag: 'scene-delegate',
      anchor: /class ReactNativeDelegate/,
      offset: 0,
      comment: '//',
    }).contents;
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
