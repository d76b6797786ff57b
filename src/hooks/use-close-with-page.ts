import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** A window lies above all pages: one that a notice or a link opens would stay hidden below it. */
export function useCloseWithPage(isOpen: boolean, onClose?: () => void) {
  // None around what can come up over any screen.
  const navigation = use(NavigationContext);
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    // One that opens while its page goes, such as the thanks for what led away, is meant for the next page, too.
    if (isOpen && navigation?.isFocused()) return navigation.addListener('blur', () => close());
  }, [isOpen, navigation]);
}
