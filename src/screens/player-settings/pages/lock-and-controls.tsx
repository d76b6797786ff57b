/*
 * Edits the lock of a player and the control methods it accepts. Switching on a protection without
 * a code opens the code dialog, and a completed code activates the lock. The dialog's state lives
 * beside the page, whereas the lock itself goes through editSettings like other edits. The page is
 * marked as guarded as soon as the edited lock differs from the saved one.
 */
import { useState } from 'react';

import { AccessCode } from '@/components/displays/access-code/access-code';
import { OnOffSetting } from '@/components/displays/setting-rows/on-off-setting';
import { SubsectionTitle } from '@/components/displays/setting-rows/subsection-title';
import { lazyDialog } from '@/components/sheets/lazy-dialog';
import { useGroupOfSteered } from '@/hooks/use-group-of-steered';
import type { PlayerDeviceSettings } from '@/models/display';
import { translate } from '@/strings/translate';

import { isLockEdited } from '../is-lock-edited';
import { SettingsPage } from '../settings-page';
import { LOCK_AND_CONTROLS } from '../settings-parts';
import { editSettings, usePlayerSettings } from '../use-player-settings';

const CodePasswordModal = lazyDialog(
  async () => (await import('@/components/displays/access-code/code-password-modal')).CodePasswordModal,
);

type Lock = NonNullable<PlayerDeviceSettings['PlayerControls']['Lock']>;
type Controls = PlayerDeviceSettings['Controls'];

/**
 * Used in two ways: as defaults for missing lock fields, and as the complete value that clears a
 * lock. A new lock field therefore belongs here too, or clearing would leave it behind.
 */
const UNLOCKED: Lock = {
  IsLocked: false,
  UseLockCode: false,
  LockCode: '',
  LockContent: false,
  LockSettings: false,
};

/**
 * Later spreads win: defaults, then the current lock, then the change. For a player without a
 * lock, { LockContent: true } gives a full lock with just that field on; passing UNLOCKED
 * overwrites each of its fields.
 */
const editLock = (fields: Partial<Lock>) =>
  editSettings((settings) => ({
    ...settings,
    PlayerControls: {
      ...settings.PlayerControls,
      Lock: { ...UNLOCKED, ...settings.PlayerControls?.Lock, ...fields },
    },
  }));

/**
 * A control that was never set counts as off, so the first press turns it on.
 */
const toggleControl = (name: keyof Controls) =>
  editSettings((settings) => ({
    ...settings,
    Controls: { ...settings.Controls, [name]: !settings.Controls?.[name] },
  }));

/**
 * Field in Controls, paired with the key of its label.
 */
const METHODS = [
  ['Remote', 'remote'],
  ['Touch', 'touch'],
  ['Voice', 'voice'],
  ['Camera', 'camera'],
] as const;

/** The player's lock code, what it protects, and which controls the player reacts to. */
export function LockAndControls() {
  const { saved, edited } = usePlayerSettings();
  // Members of a group don't get the control methods, but can still edit their lock.
  const isInGroup = useGroupOfSteered() !== undefined;
  /** The code being typed; undefined while the dialog is closed. */
  const [code, setCode] = useState<string>();
  const texts = translate('screens.remote.settingsScreen.lockAndControls');

  const toggleLock = (field: 'LockContent' | 'LockSettings', lock: Lock) => {
    editLock({ [field]: !lock[field] });
    // lock still holds the values from before the edit, so this asks whether the protection was
    // just switched on. Without a code the dialog opens; with one, the existing code goes on to
    // protect the new area too.
    if (!lock[field] && !lock.LockCode) setCode('');
  };

  return (
    <>
      <SettingsPage
        title={texts.lockAndControls}
        part={LOCK_AND_CONTROLS}
        isGuarded={isLockEdited(saved, edited)}
      >
        {({ PlayerControls, Controls }) => {
          // Fills in missing fields, so the rows and toggleLock can rely on a complete lock.
          const lock = { ...UNLOCKED, ...PlayerControls?.Lock };
          return (
            <>
              <SubsectionTitle label={texts.lockMode} />
              <OnOffSetting
                label={texts.lockDisplayWithCode}
                value={lock.LockContent}
                onChange={() => toggleLock('LockContent', lock)}
              />
              <OnOffSetting
                label={texts.lockSettingsWithCode}
                value={lock.LockSettings}
                onChange={() => toggleLock('LockSettings', lock)}
              />
              {!isInGroup && <SubsectionTitle label={texts.controlMethods} />}
              {!isInGroup &&
                METHODS.map(([name, label]) => (
                  <OnOffSetting
                    key={name}
                    label={texts[label]}
                    value={Controls?.[name]}
                    onChange={() => toggleControl(name)}
                  />
                ))}
              {(lock.LockCode || lock.IsLocked) && (
                <AccessCode code={String(lock.LockCode)} onChange={() => setCode('')} />
              )}
            </>
          );
        }}
      </SettingsPage>
      <CodePasswordModal
        isOpen={code !== undefined}
        code={code ?? ''}
        onChange={setCode}
        onFulfill={(LockCode) => {
          // The lock becomes active only here, together with its code. LockContent and
          // LockSettings aren't passed, so they keep what the user chose before the dialog opened.
          editLock({ LockCode, IsLocked: true, UseLockCode: true });
          setCode(undefined);
        }}
        // Closing the dialog without a complete code removes the lock.
        onClose={() => {
          // This also switches off the protection whose press opened the dialog, so no area stays
          // marked as locked without a code.
          editLock(UNLOCKED);
          setCode(undefined);
        }}
      />
    </>
  );
}
