/*
 * Edits what a TV's lock covers and the code that opens it. The switches, the code row and the
 * code dialog all write to one draft, and `apply` is what saves it. Toggling a protected area
 * while there is no code opens the dialog: completing it marks the lock as on, and closing it
 * early resets the lock fields in the draft.
 */
import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { CODE_LENGTH } from '@/components/controls/code-input';
import { AccessCode } from '@/components/displays/access-code/access-code';
import { LockedSwitch } from '@/components/displays/setting-rows/locked-switch';
import { lazyDialog } from '@/components/sheets/lazy-dialog';
import { useDraft } from '@/hooks/use-draft';
import type { TvDeviceSettings } from '@/models/display';
import { mergeEdits } from '@/models/merge-edits';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { SaveBar } from './save-bar';
import { Separator } from './separator';
import { TvSettingsPage } from './settings-page';
import { useSaveSetting, useTvSettings } from './use-settings';

const CodePasswordModal = lazyDialog(
  async () => (await import('@/components/displays/access-code/code-password-modal')).CodePasswordModal,
);

type Lock = TvDeviceSettings['lock'];

/**
 * Leaves out `lockRemote`, so spreading this over a draft clears the code and its protection but
 * keeps the setting for the remote.
 */
const UNLOCKED = {
  isLocked: false,
  useLockCode: false,
  lockCode: '',
  lockContent: false,
  lockSettings: false,
};

const getTexts = () => translate('appleTVRemote').settingsScreen.lockAndControls;

export function TvLockAndControls() {
  const lock = useTvSettings()?.lock;
  return lock ? <LockForm stored={lock} /> : <TvSettingsPage title={getTexts().title}>{null}</TvSettingsPage>;
}

/** The TV's lock code and what it protects. Edits are saved with the save bar. */
function LockForm({ stored }: { stored: Lock }) {
  const [styles] = useStyles(createStyles);
  const { isSaving, save } = useSaveSetting();
  const { draft: lock, base, change } = useDraft(stored, isSaving);
  const [isAsking, setIsAsking] = useState(false);
  const texts = getTexts();

  const toggleLock = (field: 'lockContent' | 'lockSettings', isOn: boolean) => {
    change({ [field]: isOn });
    // Reads the draft as it was before the change above, which is enough because that change does
    // not touch the code.
    if (!lock.lockCode) setIsAsking(true);
  };
  const apply = () => {
    // A code that protects nothing is removed.
    const tidied = lock.lockContent || lock.lockSettings ? {} : UNLOCKED;
    // `change` does not alter the `lock` captured by this render, so the tidied fields are spread
    // again into the value saved below. With both switches off, a draft with the code "1234" is
    // saved with an empty code and `isLocked` false.
    change(tidied);
    // The merge runs on the value that `save` passes in as `held`, together with the draft and its
    // base, so it does not rely on the lock this render has seen.
    void save('lock', (held) => mergeEdits({ ...lock, ...tidied }, base, held));
  };
  // While a code is in use, the save bar stays hidden until the code has its full length. Without
  // one, the length does not matter.
  const isWhole = !lock.useLockCode || lock.lockCode.length === CODE_LENGTH;

  return (
    <TvSettingsPage
      title={texts.title}
      loading={isSaving}
      footer={!isEqual(lock, stored) && isWhole && <SaveBar content isSaving={isSaving} onSave={apply} />}
    >
      <Text role="heading" style={styles.heading}>
        {texts.lockMode}
      </Text>
      <LockedSwitch
        content
        title={texts.lockDisplayWithCode}
        value={lock.lockContent}
        onChange={(isOn) => toggleLock('lockContent', isOn)}
      />
      <LockedSwitch
        content
        title={texts.lockSettingsWithCode}
        value={lock.lockSettings}
        onChange={(isOn) => toggleLock('lockSettings', isOn)}
      />
      <Text role="heading" style={styles.heading}>
        {texts.controlMethods}
      </Text>
      <LockedSwitch
        title={texts.remote}
        value={lock.lockRemote}
        onChange={(isOn) => change({ lockRemote: isOn })}
      />
      <Separator />
      {(lock.lockCode || lock.isLocked) && (
        <AccessCode
          code={lock.lockCode}
          onChange={() => {
            // Empties only the code. `useLockCode` keeps its value, so if it is on, `isWhole`
            // turns false and the save bar hides until the dialog is finished or closed.
            change({ lockCode: '' });
            setIsAsking(true);
          }}
        />
      )}
      <CodePasswordModal
        isOpen={isAsking}
        code={lock.lockCode}
        onChange={(lockCode) => change({ lockCode })}
        onFulfill={() => {
          // The code itself is already in the draft through `onChange`; only the flags are
          // missing.
          change({ isLocked: true, useLockCode: true });
          setIsAsking(false);
        }}
        // Closing the dialog without a complete code removes the lock.
        onClose={() => {
          // Also switches both protected areas off in the draft. A lock that was stored before
          // stays stored until this edit is saved.
          change(UNLOCKED);
          setIsAsking(false);
        }}
      />
    </TvSettingsPage>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    heading: {
      paddingHorizontal: hs(20),
      paddingTop: vs(26),
      paddingBottom: vs(12),
      fontFamily: FONTS.bold,
      fontSize: vs(20),
      color: colors.title,
    },
  });
