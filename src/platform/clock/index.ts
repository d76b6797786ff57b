/** Calls every second until told otherwise, also while the app is out of sight. */
export function everySecond(tick: () => void): () => void {
  const timer = setInterval(tick, 1000);
  return () => clearInterval(timer);
}
