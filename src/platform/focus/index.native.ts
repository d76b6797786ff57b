import type { RefObject } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Leads people there who use a screen reader. */
export const focusOn = (view: View) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');

/** Phones keep and move it by themselves. */
export const useKeptFocus = (_isShown: boolean): RefObject<View | null> | undefined => undefined;
export const useFocusInside = useKeptFocus;
