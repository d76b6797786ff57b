import { createContext, use, useEffect } from 'react';
import { StyleSheet, type TextProps } from 'react-native';

import { showPageTitle } from '@/platform/page-title';

import { wordsOf } from './announcement';
import { Text } from './text';

interface ScreenTitleProps extends TextProps {
  /** For screens that show no title: only those hear it who can't see the screen. */
  isUnseen?: boolean;
}

const FIRST_LEVEL = { 'aria-level': 1 };

/** Whether the screen around is the one that people see. */
export const IsScreenShown = createContext(true);

/**
 * What the screen is called. Each screen has exactly one: its first-level heading, where screen readers begin, and in
 * browsers the page's title.
 */
export function ScreenTitle({ isUnseen = false, style, ...props }: ScreenTitleProps) {
  const isShown = use(IsScreenShown);
  const words = wordsOf(props.children);
  useEffect(() => (isShown && words ? showPageTitle(words) : undefined), [isShown, words]);
  return <Text role="heading" {...FIRST_LEVEL} {...props} style={[style, isUnseen && styles.unseen]} />;
}

const styles = StyleSheet.create({
  // Left out of the picture, not of what is read: a hidden text would be neither seen nor heard.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
