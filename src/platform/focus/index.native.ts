import type { RefObject } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Moves the screen reader's focus. */
export const focusOn = (view: View) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');

/** Touches don't move the focus on phones. */
export const isFocusVisible = () => true;

/** Phones scroll by what can be seen. */
export const keepFocusAbove = (_height: number) => undefined;

/** Phones restore the focus themselves. */
export const useKeptFocus = (_isShown: boolean): RefObject<View | null> | undefined => undefined;
export const useFocusInside = useKeptFocus;
export const LAYER_OPENER = undefined;
export const FocusRestorer = () => null;
