/** Starts the app anew, with nothing left in memory. */
export async function restartApp(): Promise<void> {
  window.location.reload();
}
