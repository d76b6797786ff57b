import { useEffect, useRef, useState } from 'react';

export const FADE_MS = 350;
const SHOWN_FOR_MS = 3000;

/** Controls that come with a tap and go by themselves, while they may, or with another one. */
export function useFadingControls(isHeld: boolean, mayGo = () => true) {
  const [isShown, setIsShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  /** Gives them their whole time again, after each use. */
  const keep = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => (mayGo() ? setIsShown(false) : keep()), FADE_MS + SHOWN_FOR_MS);
  };
  const toggle = () => {
    clearTimeout(timer.current);
    setIsShown(!isShown);
    if (!isShown) keep();
  };
  const show = () => {
    setIsShown(true);
    keep();
  };
  const hide = () => {
    clearTimeout(timer.current);
    setIsShown(false);
  };
  return { isShown: isShown || isHeld, toggle, show, hide, keep };
}
