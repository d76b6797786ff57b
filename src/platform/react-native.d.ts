import 'react-native';

declare module 'react-native' {
  interface ViewProps {
    /** Browsers keep keyboards, screen readers and presses out of what is inert. Phones ignore it. */
    inert?: boolean;
  }
}
