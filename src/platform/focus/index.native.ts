import { AccessibilityInfo, type View } from 'react-native';

/** Leads people who use a screen reader there. */
export const focusOn = (view: View) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
