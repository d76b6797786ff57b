import { StyleSheet } from 'react-native';

import { getAPIVersion } from '@/environment/environment';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { Text } from '../text/text';

/** Which version of the app this is, and against which environment it runs. */
export function MenuEnvSelect() {
  const [styles] = useStyles(createStyles);
  return <Text style={styles.version}>{getAPIVersion()}</Text>;
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    version: { paddingVertical: 12, fontFamily: 'CentraNo2-Book', fontSize: 13, color: colors.subtitle },
  });
