import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

let openWindows = 0;

/** Whether a window is open on a page. On iOS another one that isn't opened from it stays unseen, but counts as open. */
export const isWindowOpen = () => openWindows > 0;

/** Closes a window when its page loses focus: it would cover a page that a notification or a link opens. */
export function useCloseWithPage(isOpen: boolean, onClose?: () => void) {
  // Undefined in overlays above all screens.
  const navigation = use(NavigationContext);
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    // A window that opens after its page lost focus, such as a thank-you message, is meant for the next page, too.
    if (isOpen && navigation?.isFocused()) return navigation.addListener('blur', () => close());
  }, [isOpen, navigation]);
  useEffect(() => {
    if (!isOpen) return;
    openWindows += 1;
    return () => {
      openWindows -= 1;
    };
  }, [isOpen]);
}
