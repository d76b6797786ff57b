import { createContext, use, useEffect } from 'react';
import { StyleSheet, type TextProps } from 'react-native';

import { showPageTitle } from '@/platform/page-title';

import { wordsOf } from './announcement';
import { Text } from './text';

interface ScreenTitleProps extends TextProps {
  /** For screens without a visible title: only screen readers get it. */
  isUnseen?: boolean;
}

const FIRST_LEVEL = { 'aria-level': 1 };

/** Whether the surrounding screen is the visible one. */
export const IsScreenShown = createContext(true);

/**
 * The screen's name. Each screen has exactly one: its first-level heading, where screen readers start, and in
 * browsers the page title.
 */
export function ScreenTitle({ isUnseen = false, style, ...props }: ScreenTitleProps) {
  const isShown = use(IsScreenShown);
  const words = wordsOf(props.children);
  useEffect(() => (isShown && words ? showPageTitle(words) : undefined), [isShown, words]);
  return <Text role="heading" {...FIRST_LEVEL} {...props} style={[style, isUnseen && styles.unseen]} />;
}

const styles = StyleSheet.create({
  // Invisible but rendered: screen readers skip hidden texts.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
