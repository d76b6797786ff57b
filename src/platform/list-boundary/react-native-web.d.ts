declare module 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext' {
  import type { FunctionComponent, PropsWithChildren } from 'react';

  export const VirtualizedListContextResetter: FunctionComponent<PropsWithChildren>;
}
