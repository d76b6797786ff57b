import type { ReactNode } from 'react';
import { View } from 'react-native';

/** The last part of a form: at the lower end of the screen, or below the fields if there are many. */
export function PageFooter({ children }: { children: ReactNode }) {
  return <View style={{ marginTop: 'auto', paddingTop: 32 }}>{children}</View>;
}
