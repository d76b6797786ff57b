/*
 * Lets the user pick where works are stored and how much space they may take. Both drop-downs
 * report to choose, which merges the one changed field into the edited settings through STORAGE.
 * The source row appears only if the player reports storage options, and it adds the free space
 * and a warning icon when the chosen option has a known number of free bytes.
 */
import { Icon } from '@/components/basics/icon';
import { LabelValueDropDown } from '@/components/displays/setting-rows/label-value-drop-down';
import { SubsectionTitle } from '@/components/displays/setting-rows/subsection-title';
import type { PlayerDeviceSettings } from '@/models/display';
import { bytesToGigabytes, bytesToString } from '@/models/storage-size';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

import { SettingsPage } from '../settings-page';
import { STORAGE } from '../settings-parts';
import { editSettings } from '../use-player-settings';
import { STORAGE_SIZES } from './storage-sizes';

/** Warns if less is free, in bytes. */
const LITTLE = 500 * 1024 ** 2;

type Choice = ReturnType<typeof STORAGE.read>;

/**
 * Reads the storage fields from the settings that editSettings passes in, not from those last
 * rendered, and lays the change over them. Choosing a path therefore keeps the allocated size, and
 * the other way round.
 */
const choose = (fields: Partial<Choice>) =>
  editSettings((settings) => STORAGE.write(settings, { ...STORAGE.read(settings), ...fields }));

/**
 * Falls back to whole gigabytes when bytesToString gives null or undefined; Number makes the
 * result of bytesToGigabytes fit for rounding.
 */
const toSizeText = (bytes: number) =>
  bytesToString(bytes) ?? `${Math.round(Number(bytesToGigabytes(bytes)))} GB`;

/** Where the player stores works, and how much space they may take. */
export function StorageSettings() {
  const texts = translate('screens.remote.settingsScreen.storageSettings');
  return (
    <SettingsPage title={texts.storageSettings} part={STORAGE}>
      {({ DeviceStorage }) => (
        <>
          <StorageSource storage={DeviceStorage} />
          <SubsectionTitle label={`${texts.storageAllocation}:`} />
          <LabelValueDropDown
            nested
            leftAlign
            aria-label={texts.storageAllocation}
            options={STORAGE_SIZES}
            selected={DeviceStorage.DedicatedStorage}
            selectedText={STORAGE_SIZES.find(({ key }) => key === DeviceStorage.DedicatedStorage)?.label}
            onChange={(DedicatedStorage) => choose({ DedicatedStorage })}
          />
        </>
      )}
    </SettingsPage>
  );
}

function StorageSource({ storage }: { storage: PlayerDeviceSettings['DeviceStorage'] }) {
  const { colors } = useAppearance();
  const texts = translate('screens.remote.settingsScreen.storageSettings');
  const { StorageOptions: sources = [], StoragePath } = storage;
  // Undefined if StoragePath matches none of the reported options. The row then still lists the
  // sources, but has no selected text, free space or warning.
  const chosen = sources.find(({ Path }) => Path === StoragePath);
  // Compared with undefined below, not tested for truth: 0 free bytes must still show the text and
  // the icon.
  const free = chosen?.FreeBytes;
  if (!sources.length) return null;
  return (
    <>
      <SubsectionTitle label={`${texts.storageSource}:`} />
      <LabelValueDropDown
        nested
        leftAlign
        aria-label={texts.storageSource}
        options={sources.map(({ Path, Name }) => ({ key: Path, label: Name }))}
        selected={StoragePath}
        selectedText={chosen?.Name}
        description={free === undefined ? undefined : `(${texts.freeSpace}: ${toSizeText(free)})`}
        onChange={(path) => choose({ StoragePath: path })}
      >
        {free !== undefined && free < LITTLE && (
          <Icon name="alert-triangle" size={30} color={colors.lightRed} />
        )}
      </LabelValueDropDown>
    </>
  );
}
