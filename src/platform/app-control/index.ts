import { cancelWhenLate } from '../cancel-when-late';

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

/** Short, since people wait for what failed. In milliseconds. */
const PATIENCE = 5000;

const scriptsOf = ({ scripts }: Document) => Array.from(scripts, (script) => script.getAttribute('src'));

/**
 * Whether the host has a newer release by now, and may have removed the files of this one: then the page names scripts
 * that don't run here. Returns the function that loads it, which asks before unsaved input is lost.
 */
export async function findUpdate(): Promise<(() => void) | undefined> {
  try {
    const page = await cancelWhenLate(
      async (signal) => {
        const reply = await fetch(window.location.href, { cache: 'no-cache', signal });
        return reply.ok ? reply.text() : '';
      },
      undefined,
      PATIENCE,
    );
    const running = scriptsOf(document);
    const named = scriptsOf(new DOMParser().parseFromString(page, 'text/html'));
    return named.every((script) => running.includes(script)) ? undefined : () => window.location.reload();
  } catch {
    return undefined;
  }
}
