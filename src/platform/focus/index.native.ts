import type { RefObject } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Leads people there who use a screen reader. */
export const focusOn = (view: View) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');

/** A touch never takes it. */
export const isFocusVisible = () => true;

/** Phones keep and move it by themselves. */
export const useKeptFocus = (_isShown: boolean): RefObject<View | null> | undefined => undefined;
export const useFocusInside = useKeptFocus;
