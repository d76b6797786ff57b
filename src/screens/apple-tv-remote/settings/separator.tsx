import { View } from 'react-native';

import { useAppearance } from '@/theme/appearance';

/** Ends a group of rows, each of which has a line only above it. */
export function Separator() {
  const { colors } = useAppearance();
  return <View style={{ height: 1, backgroundColor: colors.separator }} />;
}
