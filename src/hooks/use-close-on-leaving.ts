import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * A window lies above all pages. One that a notice or a link opens would stay hidden below it, so the window goes with
 * the page that it belongs to.
 */
export function useCloseOnLeaving(isOpen: boolean, close?: () => void) {
  // None around what can come up over any screen.
  const navigation = use(NavigationContext);
  const closeNow = useEffectEvent(() => close?.());
  useEffect(
    () => (isOpen ? navigation?.addListener('blur', () => closeNow()) : undefined),
    [isOpen, navigation],
  );
}
