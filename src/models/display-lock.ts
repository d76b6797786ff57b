import type { DisplayDevice, PlayerDeviceSettings, TvDeviceSettings } from './display';

/** What an action changes: what the display plays, how it is set up, or both. */
export interface DisplayChange {
  content?: boolean;
  setting?: boolean;
}

interface DisplayLock {
  code: string;
  /** The changes that need the code. */
  guards: DisplayChange;
}

const isOfTvApp = (settings: PlayerDeviceSettings | TvDeviceSettings): settings is TvDeviceSettings =>
  'lock' in settings;

/** The active lock; undefined when the display asks for no code. */
export function getDisplayLock(settings: DisplayDevice['settings']): DisplayLock | undefined {
  if (!settings) return undefined;
  if (isOfTvApp(settings)) {
    const { isLocked, useLockCode, lockCode, lockContent, lockSettings } = settings.lock;
    return isLocked && useLockCode && lockCode
      ? { code: lockCode, guards: { content: lockContent, setting: lockSettings } }
      : undefined;
  }
  const { IsLocked, UseLockCode, LockCode, LockContent, LockSettings } = settings.PlayerControls?.Lock ?? {};
  return IsLocked && UseLockCode && LockCode
    ? { code: String(LockCode), guards: { content: Boolean(LockContent), setting: Boolean(LockSettings) } }
    : undefined;
}

/** Whether the display asks for its code before such a change. */
export function isGuarded(settings: DisplayDevice['settings'], { content, setting }: DisplayChange): boolean {
  const guards = getDisplayLock(settings)?.guards;
  return Boolean((content && guards?.content) || (setting && guards?.setting));
}
