import { mergeContents } from '@expo/config-plugins/build/utils/generateCode';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withMainActivity,
} from 'expo/config-plugins';

interface Insertion {
  newSrc: string;
  tag: string;
  anchor: RegExp;
  offset: number;
}

const withCode = (config: Parameters<ConfigPlugin>[0], insertion: Insertion) =>
  withMainActivity(config, (activity) => {
    const src = activity.modResults.contents;
    activity.modResults.contents = mergeContents({ src, comment: '//', ...insertion }).contents;
    return activity;
  });

const KEEP_NEW_INTENT = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** The attribution client and the support chat read links from the activity's intent: new intents must replace it. */
const withNewIntents: ConfigPlugin = (config) =>
  withCode(config, { newSrc: KEEP_NEW_INTENT, tag: 'new-intents', anchor: /class MainActivity/, offset: 1 });

const FORGET_USED_INTENT = `
    if (savedInstanceState != null ||
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }
`;

/**
 * Android delivers the first intent again when it recreates the activity, and when the app is reopened from the recent
 * apps. Its link or notification has been handled already, so it is replaced.
 */
const withFreshIntents: ConfigPlugin = (config) =>
  withCode(config, {
    newSrc: FORGET_USED_INTENT,
    tag: 'used-intents',
    anchor: /super\.onCreate\(/,
    offset: 0,
  });

const IGNORE_LOST_FINGER = `
  override fun dispatchTouchEvent(event: android.view.MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (error: IllegalArgumentException) {
      false
    }
`;

/** Android's scroll views can throw when a second finger lifts of whose touch they have seen only a part. */
const withSafeTouches: ConfigPlugin = (config) =>
  withCode(config, {
    newSrc: IGNORE_LOST_FINGER,
    tag: 'safe-touches',
    anchor: /class MainActivity/,
    offset: 1,
  });

/**
 * Android 15 breaks lines by the ink of the letters, React Native measures texts by their widths: the last word of an
 * italic text could come to stand on a line for which there is no room.
 */
const withMeasuredTexts: ConfigPlugin = (config) =>
  withAndroidStyles(config, (styles) => {
    styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return styles;
  });

/** Overrides the attribution client's backup rules: ours exclude the session from backups. */
const withOwnBackupRules: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    application.$['tools:replace'] = 'android:fullBackupContent,android:dataExtractionRules';
    return manifest;
  });

/**
 * Keeps the activity through a change of language or font size, and when a keyboard with arrow keys connects
 * ("navigation"). React Native adapts to all of them; a new activity would show Home, and the speech library shuts its
 * engine down with the old one, for as long as the app runs.
 */
const withLastingActivity: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const changes = activity.$['android:configChanges']?.split('|');
    activity.$['android:configChanges'] = [
      ...new Set([...(changes ?? []), 'navigation', 'locale', 'layoutDirection', 'fontScale']),
    ].join('|');
    return manifest;
  });

const withAndroidStart: ConfigPlugin = (config) =>
  withOwnBackupRules(
    withMeasuredTexts(withLastingActivity(withSafeTouches(withNewIntents(withFreshIntents(config))))),
  );

export default withAndroidStart;
