import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { readDisplaySettings } from '@/actions/displays/read-display-settings';
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { CLOSING_TIME } from '@/components/sheets/bottom-modals/closing-time';
import { lazyDialog } from '@/components/sheets/lazy-dialog';
import { getDisplayLock, isGuarded, type DisplayChange } from '@/models/display-lock';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { rememberPlace } from '@/routes/place';
import {
  addDeviceToCodeExemptions,
  removeDeviceFromCodeExemptions,
  setSettings,
  type CurrentDisplay,
  type LockParams,
} from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { countWrongCode, forgiveWrongCodes, mayTryCode } from './lock-tries';

const LockModal = lazyDialog(async () => (await import('./lock-modal')).LockModal);

const EXEMPTION = 5 * 60_000;

type Settings = CurrentDisplay['settings'];

export const isExempt = ({ deviceCodeExemptions }: LockParams, displayId: CurrentDisplay['id']) =>
  deviceCodeExemptions.some(({ id, expiryTime }) => id === displayId && expiryTime > Date.now());

/** The latest press on any display. Earlier ones still waiting for settings no longer open the code dialog. */
let newest: { id?: CurrentDisplay['id']; control?: object } = {};

export const isPressedLast = (id: CurrentDisplay['id']) => newest.id === id;

/** The display's settings, which contain its lock: from its record, or loaded when missing or outdated. */
function useSettings(display: CurrentDisplay, readsAhead: boolean) {
  const read = useRef<{ id: CurrentDisplay['id']; settings: Settings }>(undefined);
  const isOld = () => {
    const { current, areSettingsFresh } = store.getState().remote;
    return display.id === current.id && !areSettingsFresh;
  };
  const held = () =>
    (isOld() ? undefined : display.settings) ??
    (read.current?.id === display.id ? read.current?.settings : undefined);
  const load = async () => {
    const settings = await readDisplaySettings(display);
    read.current = { id: display.id, settings };
    // Ignored unless they belong to the controlled display.
    store.dispatch(setSettings(settings));
    return settings;
  };
  useEffect(() => {
    if (readsAhead && !held()) void load();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- another display, not another report of the same
  }, [display.id, readsAhead]);
  return { held, load };
}

const closedSheet = (id: CurrentDisplay['id']) => ({
  id,
  isOpen: false,
  code: '',
  isWrong: false,
  isRemembered: false,
});

interface LockedAction {
  display: CurrentDisplay;
  changes: DisplayChange;
  /** Loads the settings on mount instead of on the first press. */
  readsAhead?: boolean;
  run: () => void;
}

/** Runs an action on a display, after asking for the code if it is locked. Callers must render `lockModal`. */
export function useDisplayLock({ display, changes, readsAhead = false, run }: LockedAction) {
  const { id } = display;
  const changesAnything = Boolean(changes.content || changes.setting);
  const { held, load } = useSettings(display, readsAhead && changesAnything);
  const [lastSheet, setSheet] = useState(() => closedSheet(id));
  const sheet = lastSheet.id === id ? lastSheet : closedSheet(id);
  const change = (fields: Partial<typeof sheet>) => setSheet({ ...sheet, ...fields });

  /** The display this control is mounted for; undefined after unmount. */
  const shownId = useRef<CurrentDisplay['id']>(undefined);
  const [isWaiting, setIsWaiting] = useState(false);
  useEffect(() => {
    shownId.current = id;
    return () => {
      shownId.current = undefined;
    };
  }, [id]);

  // After the wait the latest `run` must be called: it may depend on the settings just loaded.
  const newestRun = useRef(run);
  useLayoutEffect(() => {
    newestRun.current = run;
  }, [run]);

  const runOrAsk = (settings: Settings, mayAsk = () => true) => {
    const { lockParams } = store.getState().remote;
    if (!isGuarded(settings, changes) || isExempt(lockParams, id)) return newestRun.current();
    if (!mayAsk()) return;
    if (id !== undefined) store.dispatch(removeDeviceFromCodeExemptions(id));
    change({ isOpen: true });
  };

  const press = async () => {
    newest = { id, control: shownId };
    const settings = held();
    if (!changesAnything || id === undefined || settings) return runOrAsk(settings);
    if (isWaiting) return;
    const here = rememberPlace(() => newest.control === shownId);
    setIsWaiting(true);
    const loaded = await load();
    setIsWaiting(false);
    if (shownId.current !== id) {
      // Without its lock nothing was sent to it, which people who have left in the meantime can't see.
      if (newest.control === shownId)
        showShortToast(`${display.name}: ${translate('alerts').oopsSomethingWrong}`);
      return;
    }
    // Without the settings it is unknown whether the display is locked.
    if (loaded) runOrAsk(loaded, () => Boolean(here()));
    else void showSomeErrorHappenedAlert();
  };

  const tryCode = async (code: string) => {
    if (id === undefined) return;
    if (!(await mayTryCode(id))) return systemAlert('', translate('alerts').tryIn5Minutes);
    if (code !== getDisplayLock(held())?.code) {
      void countWrongCode(id);
      return change({ code: '', isWrong: true });
    }
    void forgiveWrongCodes(id);
    if (sheet.isRemembered) {
      store.dispatch(addDeviceToCodeExemptions({ id, expiryTime: Date.now() + EXEMPTION }));
    }
    change({ isOpen: false, code: '', isWrong: false });
    setTimeout(run, CLOSING_TIME);
  };

  const lockModal = (
    <LockModal
      isOpen={sheet.isOpen}
      onClose={() => change({ isOpen: false, isWrong: false })}
      inputValue={sheet.code}
      onInputValueChange={(code) => change({ code, isWrong: sheet.isWrong && !code })}
      onInputFulFill={(code) => void tryCode(code)}
      wrongTextShown={sheet.isWrong}
      rememberCode={sheet.isRemembered}
      toggleRememberCode={() => change({ isRemembered: !sheet.isRemembered })}
    />
  );
  return { press: () => void press(), isWaiting, isAsking: sheet.isOpen, lockModal };
}
