import 'react-native';

declare module 'react-native' {
  interface ViewProps {
    /** Browsers keep keyboards, screen readers and presses out of what is inert. Phones ignore it. */
    inert?: boolean;
    /** The id of a text that browsers read after the label. Phones ignore it. */
    'aria-describedby'?: string;
  }
}
