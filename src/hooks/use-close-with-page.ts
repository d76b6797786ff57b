import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** Closes a window when its page loses focus: it would cover a page that a notification or a link opens. */
export function useCloseWithPage(isOpen: boolean, onClose?: () => void) {
  // Undefined in overlays above all screens.
  const navigation = use(NavigationContext);
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    // A window that opens after its page lost focus, such as a thank-you message, is meant for the next page, too.
    if (isOpen && navigation?.isFocused()) return navigation.addListener('blur', () => close());
  }, [isOpen, navigation]);
}
