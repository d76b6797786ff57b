/** Tells the pages of works that an order has ended, whatever came of it: what they offer may be out of date. */
const listeners = new Set<() => void>();
let ended = 0;

export function sayOrderEnded() {
  ended++;
  listeners.forEach((listener) => listener());
}

export const countEndedOrders = () => ended;

export function followOrders(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
