import { View } from 'react-native';

import { useAppearance } from '@/theme/appearance';

/** Closes a group of rows: each row only has a line above it. */
export function Separator() {
  const { colors } = useAppearance();
  return <View style={{ height: 1, backgroundColor: colors.separator }} />;
}
