import { mergeContents } from '@expo/config-plugins/build/utils/generateCode';
import { AndroidConfig, type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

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

/** With the 2 GB of Expo's template, release builds of this many libraries can run out of memory. */
const withMemory = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin(
  [
    {
      propName: 'org.gradle.jvmargs',
      propValueGetter: () => '-Xmx4096m -XX:MaxMetaspaceSize=1024m',
    },
  ],
  'withMemory',
);

const withAndroidBuild: ConfigPlugin = (config) => withMemory(withFixedFacebook(config));

export default withAndroidBuild;
