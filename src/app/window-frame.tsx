import type { PropsWithChildren } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';

/** In browsers the safe area's provider measures its frame only once, and full-screen art would keep that size. */
export function WindowFrame({ children }: PropsWithChildren) {
  const { width, height } = useWindowDimensions();
  if (Platform.OS !== 'web') return children;
  return <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>{children}</SafeAreaFrameContext>;
}
