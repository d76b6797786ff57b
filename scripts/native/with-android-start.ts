import { mergeContents } from '@expo/config-plugins/build/utils/generateCode';
import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withMainActivity } from 'expo/config-plugins';

const KEEP_NEW_INTENT = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** The attribution client and the support chat look for a link that came while the app ran where the first one lay. */
const withNewIntents: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    activity.modResults.contents = mergeContents({
      src: activity.modResults.contents,
      newSrc: KEEP_NEW_INTENT,
      tag: 'new-intents',
      anchor: /class MainActivity/,
      offset: 1,
      comment: '//',
    }).contents;
    return activity;
  });

/** The attribution client brings rules of its own for backups. Ours keep the session out of them. */
const withOwnBackupRules: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    application.$['tools:replace'] = 'android:fullBackupContent,android:dataExtractionRules';
    return manifest;
  });

const withAndroidStart: ConfigPlugin = (config) => withOwnBackupRules(withNewIntents(config));

export default withAndroidStart;
