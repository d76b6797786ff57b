let isRestarting = false;

/**
 * Lets the browser ask before a reload or a closed tab throws away what somebody has filled in. Gives back what ends
 * that.
 */
export function askBeforeClosing(): () => void {
  const ask = (event: BeforeUnloadEvent) => {
    if (!isRestarting) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}

/** Starts the app anew, with nothing left in memory. */
export async function restartApp(): Promise<void> {
  isRestarting = true;
  window.location.reload();
}
