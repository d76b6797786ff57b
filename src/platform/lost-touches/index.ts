const LATER = ['touchmove', 'touchend', 'touchcancel'] as const;

/**
 * Browsers send all events of a touch to the element that it began on, even if a list that has loaded meanwhile has
 * removed it: nobody would hear that the finger has left. What was around the element hears them instead. Returns the
 * cleanup.
 */
export function followLostTouches(): () => void {
  const paths = new WeakMap<EventTarget, EventTarget[]>();

  const passOn = (event: TouchEvent) => {
    const { target, touches, targetTouches, changedTouches } = event;
    if (!target || (target as Node).isConnected) return;
    const heir = paths.get(target)?.find((node) => (node as Node).isConnected);
    // Not `new TouchEvent`: browsers differ in the lists that it takes.
    const copy = new Event(event.type, event);
    heir?.dispatchEvent(Object.assign(copy, { touches, targetTouches, changedTouches }));
  };

  const listening = new AbortController();
  const options = { passive: true, signal: listening.signal };
  const begin = (event: TouchEvent) => {
    const { target } = event;
    if (!target) return;
    paths.set(target, event.composedPath());
    LATER.forEach((type) => target.addEventListener(type, passOn as EventListener, options));
  };
  document.addEventListener('touchstart', begin, { ...options, capture: true });
  return () => listening.abort();
}
