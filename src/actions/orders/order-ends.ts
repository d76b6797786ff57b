/**
 * Notifies the pages of works when an order has ended, successful or not, because their prices and buttons may be
 * outdated.
 */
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
