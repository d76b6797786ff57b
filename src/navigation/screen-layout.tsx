import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { Platform, View } from 'react-native';

function InertUnlessFocused({ children }: { children: ReactElement }) {
  // The types know the phones' properties only.
  const reach = { inert: !useIsFocused() };
  return (
    <View {...reach} style={{ flex: 1 }}>
      {children}
    </View>
  );
}

/** In browsers the tab key would walk through the screens that lie unseen below the shown one. */
export const screenLayout =
  Platform.OS === 'web'
    ? ({ children }: { children: ReactElement }) => <InertUnlessFocused>{children}</InertUnlessFocused>
    : undefined;
