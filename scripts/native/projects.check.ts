// Generates the native projects, as `expo run:ios` does, and checks what neither types nor bundles can show.
import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, test } from 'node:test';

import { root } from '../setup.mjs';

/**
 * Copied from the repository, so that prebuild writes its projects into the temporary folder
 * instead.
 */
const NEEDED = ['app.json', 'package.json', 'scripts/native', 'src/assets/app-icon', 'src/environment'];
const EXPO = join(root, 'node_modules/expo/bin/cli');

let project = '';
/**
 * Takes paths relative to the generated project, and throws if prebuild didn't write the file.
 */
const read = (path: string) => readFileSync(join(project, path), 'utf8');

// Runs once, as prebuild is slow; the tests share the result and only read it.
before(() => {
  project = mkdtempSync(join(tmpdir(), 'orvo-'));
  for (const path of NEEDED) cpSync(join(root, path), join(project, path), { recursive: true });
  // A link spares copying all packages. The type matters only on Windows, where a junction needs
  // no special rights.
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'), 'junction');
  // The second time, all changes are made to projects that have them already.
  for (const again of [[], ['--no-clean']]) {
    // A failing prebuild throws here, so the tests don't go on to judge half a project.
    // `--no-install` leaves out the installation of packages and pods.
    execFileSync(process.execPath, [EXPO, 'prebuild', '--no-install', ...again], {
      cwd: project,
      stdio: 'pipe',
      // Everything needed is installed; online, it would only look for newer versions.
      env: {
        ...process.env,
        EXPO_OFFLINE: '1',
        EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: '7-ours.apps.googleusercontent.com',
      },
    });
  }
});

// Removes the link to `node_modules`, not the packages behind it.
after(() => rmSync(project, { recursive: true, force: true }));

/**
 * Compares the missing parts with an empty list, so that a failure names them, where a plain check
 * would only say false.
 */
const hasAll = (text: string, parts: string[]) =>
  assert.deepEqual(
    parts.filter((part) => !text.includes(part)),
    [],
  );

test('iOS knows the app by its schemes and hosts, and says why it asks', () => {
  const info = read('ios/Orvo/Info.plist');
  // Google's scheme is the client ID with its parts turned round:
  // `7-ours.apps.googleusercontent.com`, set for prebuild above, becomes
  // `com.googleusercontent.apps.7-ours`.
  hasAll(info, [
    '<string>orvoart</string>',
    '<string>fb0',
    '<string>com.googleusercontent.apps.7-ours</string>',
  ]);
  hasAll(info, ['<string>remote-notification</string>', '<string>audio</string>']);
  hasAll(info, ['<key>NSAllowsArbitraryLoadsInWebContent</key>', '<key>NSAllowsLocalNetworking</key>']);
  // Finds each permission's key with its text. The list below must match exactly, so a question
  // that a library adds fails the test as much as one that is lost.
  const questions = [...info.matchAll(/<key>(NS\w+UsageDescription)<\/key>\s*<string>([^<]*)/g)];
  assert.deepEqual(questions.map(([, name]) => name).sort(), [
    'NSCameraUsageDescription',
    'NSLocalNetworkUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSUserTrackingUsageDescription',
  ]);
  // Fails on an empty text and on one that still holds the PRODUCT_NAME variable. The key is the
  // message, to show which one it was.
  for (const [, name, text] of questions) assert.doesNotMatch(text, /PRODUCT_NAME|^$/, name);
  hasAll(read('ios/Podfile'), ["'AppTrackingTransparency'", "'Notifications'"]);
  hasAll(read('ios/Orvo/Orvo.entitlements'), [
    'aps-environment',
    'applesignin',
    'applinks:pre.orvo.example',
    'applinks:go.orvo.example',
  ]);
});

test('the app delegate serves push, support chat and attribution', () => {
  hasAll(read('ios/Orvo/AppDelegate.swift'), [
    'pushClient.application?(application, didRegisterForRemoteNotificationsWithDeviceToken',
    'pushClient.application?(application, didFailToRegisterForRemoteNotificationsWithError',
    'didReceiveRemoteNotification: userInfo, fetchCompletionHandler',
    'IntercomModule.initialize(',
    'IntercomModule.setDeviceToken(',
    'AppsFlyerAttribution.shared().handleOpen(url',
    'AppsFlyerAttribution.shared().continue(userActivity',
  ]);
  hasAll(read('ios/Orvo/Orvo-Bridging-Header.h'), ['PushyModule.h', 'RNAppsFlyer.h']);
});

test('iOS gives the app a scene, which passes on the notification that opened it', () => {
  assert.match(
    read('ios/Orvo/Info.plist'),
    /<key>UISceneDelegateClassName<\/key>\s*<string>SceneDelegate<\/string>/,
  );
  const code = read('ios/Orvo/AppDelegate.swift');
  hasAll(code, ['class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider {']);
  // Two pieces mean that the class occurs exactly once. If the second prebuild added it again,
  // there would be three.
  assert.equal(code.split('class SceneDelegate: ExpoAppSceneDelegate {').length, 2);
  hasAll(code, ['connectionOptions.notificationResponse', 'PushyModule.didFinishLaunching(options:']);
  hasAll(code, ['removeObserver(PushyModule.self', 'current().delegate = PushyModule']);
  // Only the scene has a window to start React Native in.
  assert.doesNotMatch(code, /startReactNative|UIWindow\(/);
});

test('Android asks for no more than the app uses, and keeps the session out of backups', () => {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  // Takes the last part of each name, so `android.permission.CAMERA` gives `CAMERA`. Entries
  // marked for removal are skipped, which relies on the mark being on the same line, after the
  // name.
  const permissions = [
    ...manifest.matchAll(/<uses-permission android:name="[\w.]*\.(\w+)"(?!.*node="remove")/g),
  ];
  assert.deepEqual(permissions.map(([, name]) => name).sort(), [
    'CAMERA',
    'FOREGROUND_SERVICE',
    'FOREGROUND_SERVICE_MEDIA_PLAYBACK',
    'INTERNET',
    'READ_EXTERNAL_STORAGE',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
  // These must be listed with a removal mark, not just be absent: libraries bring manifests of
  // their own, and the mark keeps their entries out of the merged one.
  hasAll(manifest, ['RECORD_AUDIO" tools:node="remove"', 'SYSTEM_ALERT_WINDOW" tools:node="remove"']);
  hasAll(manifest, ['dataExtractionRules="@xml/secure_store', 'fullBackupContent="@xml/secure_store']);
  hasAll(manifest, ['networkSecurityConfig="@xml/network_security_config"']);
  hasAll(read('android/app/src/main/res/xml/network_security_config.xml'), ['>orvo-pre.example</domain>']);
});

test('Android opens our links and the remote of Google Cast in the app, and starts the support chat', () => {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  hasAll(manifest, ['scheme="orvoart"', 'host="pre.orvo.example"', 'host="go.orvo.example"']);
  hasAll(manifest, ['pathPrefix="/artwork/"', 'path="/reset"', 'path="/add-device"']);
  // The dialog of Google Cast opens this activity; without it, the app crashes.
  hasAll(manifest, ['RNGCExpandedControllerActivity']);
  hasAll(manifest, ['|uiMode|', '|navigation|locale|layoutDirection|fontScale"']);
  const code = 'android/app/src/main/java/com/orvoart/app';
  const activity = read(`${code}/MainActivity.kt`);
  hasAll(activity, ['setIntent(intent)', 'dispatchTouchEvent(', 'SplashScreenManager.registerOnActivity']);
  // Used intents must be replaced before anything can read their links.
  const [beforeStart] = activity.split('super.onCreate(');
  hasAll(beforeStart, ['savedInstanceState != null', 'LAUNCHED_FROM_HISTORY', 'Intent.ACTION_MAIN']);
  hasAll(read(`${code}/MainApplication.kt`), ['IntercomModule.initialize(', '.connectTimeout(10,']);
});

test('Android takes no library in whatever version was published last', () => {
  // The lock file lists packages by their path, with the project itself under an empty one, which
  // is skipped. Only packages with an Android build file count.
  const { packages } = JSON.parse(readFileSync(join(root, 'package-lock.json'), 'utf8'));
  const libraries = Object.keys(packages)
    .filter((path) => path && existsSync(join(root, path, 'android/build.gradle')))
    .map((path) => readFileSync(join(root, path, 'android/build.gradle'), 'utf8'));
  const ours = read('android/build.gradle');
  // Looks for versions such as `+`, `4.+` or `latest.release` at the end of a quoted text. The
  // last filter drops a line like `safeExtGet('someVersion', '+')` if our build file sets
  // `someVersion = `, because the library then takes that value and not its floating default.
  // Lines without `safeExtGet` stay in the list.
  const floating = [...libraries, ours, read('android/app/build.gradle')]
    .flatMap((file) => file.split('\n'))
    .filter((line) => /['":]([\d.]*\+|latest\.\w+)['"]/.test(line))
    // React Native's plugin sets the version of the first; the second is an engine that we don't use.
    .filter((line) => !/com\.facebook\.react:react-native:|jsc/.test(line))
    .filter((line) => !ours.includes(`${line.match(/safeExtGet\('(\w+)'/)?.[1]} = `));
  assert.deepEqual(floating, []);
});

test('icons and splash are ours', () => {
  const resources = 'android/app/src/main/res';
  // Checks only that the files exist under these names, and lists those that don't; their pictures
  // aren't compared.
  const missing = [
    'ios/Orvo/Images.xcassets/AppIcon.appiconset/App-Icon-dark-1024x1024@1x.png',
    'ios/Orvo/Images.xcassets/SplashScreenLogo.imageset/image@3x.png',
    `${resources}/drawable/ic_notification.xml`,
    `${resources}/drawable-xxhdpi/splashscreen_logo.png`,
    `${resources}/mipmap-xxhdpi/ic_launcher_foreground.webp`,
    `${resources}/mipmap-xxhdpi/ic_launcher_monochrome.webp`,
  ].filter((path) => !existsSync(join(project, path)));
  assert.deepEqual(missing, []);
});
