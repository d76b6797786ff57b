import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Keeps a form's last part at the lower end of the screen, or right under the fields where there are many. */
export function PageFooter({ children }: { children: ReactNode }) {
  return <View style={{ marginTop: 'auto', paddingTop: 32 }}>{children}</View>;
}
