let isRestarting = false;

/** Makes the browser ask before a reload or a closed tab discards unsaved input. Returns the cleanup. */
export function askBeforeClosing(): () => void {
  const ask = (event: BeforeUnloadEvent) => {
    if (!isRestarting) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}

/** Restarts the app with an empty memory. */
export async function restartApp(): Promise<void> {
  isRestarting = true;
  window.location.reload();
}
