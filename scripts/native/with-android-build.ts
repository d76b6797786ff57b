import { mergeContents } from '@expo/config-plugins/build/utils/generateCode';
import { type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

/** Without it, each build takes the Facebook SDK that was published last, whatever that one needs. */
const withFixedFacebook: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (gradle) => {
    gradle.modResults.contents = mergeContents({
      src: gradle.modResults.contents,
      newSrc: 'ext.facebookSdkVersion = "18.1.3"',
      tag: 'facebook-version',
      anchor: /apply plugin: "expo-root-project"/,
      offset: 0,
      comment: '//',
    }).contents;
    return gradle;
  });

const withAndroidBuild: ConfigPlugin = (config) => withFixedFacebook(config);

export default withAndroidBuild;
