import type { TextProps } from 'react-native';

import { Text } from './text';

interface TextLinkProps extends TextProps {
  onPress: () => void;
}

/** A link within a line of text. */
export function TextLink({ onPress, ...rest }: TextLinkProps) {
  // In browsers only native links and buttons react to the keyboard by themselves.
  const onKeyDown = ({ key }: React.KeyboardEvent) => {
    if (key === 'Enter') onPress();
  };
  return <Text role="link" onPress={onPress} {...{ tabIndex: 0, onKeyDown }} {...rest} />;
}
