import { useId, useLayoutEffect, useRef, useSyncExternalStore } from 'react';

import { FONTS } from '@/assets/fonts/families';

import { FocusRestorer } from '../focus';
import type { SystemAlertButton, SystemAlert } from './alert';
import { findHarmlessButton } from './harmless-button';

interface OpenAlert {
  title: string;
  message?: string;
  buttons: SystemAlertButton[];
}

let alerts: readonly OpenAlert[] = [];
const listeners = new Set<() => void>();

function change(next: readonly OpenAlert[]) {
  alerts = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Alerts are queued: only one shows at a time. */
export const systemAlert: SystemAlert = (title, message, buttons) => {
  change([...alerts, { title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }] }]);
};

/**
 * Closes an alert whose question is obsolete, without an answer. `buttons` must be the array that it was opened with.
 */
export const withdrawAlert = (buttons: SystemAlertButton[]) =>
  change(alerts.filter((alert) => alert.buttons !== buttons));

// Clicks are ignored for 400 ms after an alert opens or closes, so that the second tap of a double tap neither
// answers the alert nor presses what is behind it.
const STYLES = `
.system-alert { width: min(320px, calc(100vw - 48px)); padding: 0; border: 0;
  border-radius: 16px; overflow: hidden; background: light-dark(#fff, #242426); color: light-dark(#17171a, #f5f5f7);
  font: 15px/1.4 ${FONTS.medium}; text-align: center; box-shadow: 0 12px 48px rgb(0 0 0 / 35%); }
.system-alert button { animation: system-alert-settling 400ms; }
@keyframes system-alert-settling { from, to { pointer-events: none; } }
.system-alert-shield { position: fixed; inset: 0; z-index: 10001; pointer-events: none;
  animation: system-alert-shielding 400ms; }
@keyframes system-alert-shielding { from, to { pointer-events: auto; } }
.system-alert::backdrop { background: rgb(0 0 0 / 45%); }
.system-alert h2 { margin: 24px 24px 0; font: 17px/1.4 ${FONTS.bold}; }
.system-alert p { margin: 8px 24px 0; white-space: pre-line; overflow-wrap: anywhere; }
.system-alert div { display: flex; margin-top: 24px; border-top: 1px solid light-dark(#e2e2e6, #3c3c40); }
.system-alert div.column { flex-direction: column; }
.system-alert button { flex: 1; padding: 14px 12px; border: 0; background: none; font: inherit; cursor: pointer;
  color: light-dark(#0a60d0, #6db1ff); }
.system-alert button + button { border-left: 1px solid light-dark(#e2e2e6, #3c3c40); }
.system-alert .column button + button { border-left: 0; border-top: 1px solid light-dark(#e2e2e6, #3c3c40); }
.system-alert button:hover { background: light-dark(#f4f4f7, #2e2e31); }
.system-alert button:focus-visible { outline: 2px solid currentColor; outline-offset: -4px; border-radius: 12px; }
.system-alert button.cancel { font-family: ${FONTS.bold}; }
.system-alert button.destructive { color: light-dark(#c62222, #ff7b74); }
`;

function BrowserAlert({ title, message, buttons }: OpenAlert) {
  const dialog = useRef<HTMLDialogElement>(null);
  const messageId = useId();
  useLayoutEffect(() => {
    const element = dialog.current;
    element?.showModal?.();
    // Enter must not press the first button where that one discards something.
    element?.querySelector<HTMLElement>('.cancel')?.focus();
    // `close` restores the focus, but only while the element is still in the document.
    return () => element?.close?.();
  }, []);

  const answer = (button: SystemAlertButton | undefined) => {
    if (!button) return;
    change(alerts.slice(1));
    button.onPress?.();
  };
  return (
    <dialog
      ref={dialog}
      className="system-alert"
      role="alertdialog"
      aria-label={title}
      aria-describedby={message && messageId}
      onCancel={(event) => {
        event.preventDefault();
        answer(findHarmlessButton(buttons));
      }}
    >
      <h2>{title}</h2>
      {message ? <p id={messageId}>{message}</p> : null}
      <div className={buttons.length > 2 ? 'column' : undefined}>
        {buttons.map((button) => (
          <button key={button.text} type="button" className={button.style} onClick={() => answer(button)}>
            {button.text}
          </button>
        ))}
      </div>
      <FocusRestorer />
    </dialog>
  );
}

// A React key for each alert, so that the next one mounts a new dialog.
const keys = new WeakMap<OpenAlert, number>();
let lastKey = 0;
function keyOf(alert: OpenAlert) {
  if (!keys.has(alert)) keys.set(alert, ++lastKey);
  return keys.get(alert);
}

export function SystemAlertHost() {
  const [alert] = useSyncExternalStore(subscribe, () => alerts);
  const wasAsked = lastKey > 0;
  return (
    <>
      <style>{STYLES}</style>
      {alert && <BrowserAlert key={keyOf(alert)} {...alert} />}
      {!alert && wasAsked && <div className="system-alert-shield" />}
    </>
  );
}
