import { isOrganization, orgTypes, titlesReverse } from '@/models/roles';
import { store } from '@/store/store';

/** A published file that holds several variants of something, and says which kind of member gets which. */
export interface RolePresetConfig<Preset> {
  presets: Record<string, Preset>;
  roleToPreset: Partial<Record<'artist' | 'collector' | 'curator' | 'artFan', string>> & {
    organizations?: Record<string, string>;
  };
}

type Config<Preset> = Partial<RolePresetConfig<Preset>> | null | undefined;

/** The key of the signed-in person's variant; undefined for a kind of member that the file leaves out. */
export function getPresetKeyByRole(config: Config<unknown>): string | undefined {
  const { title, organization_type: organizationType } = store.getState().userData;
  const { organizations, ...keys } = config?.roleToPreset ?? {};
  if (isOrganization(title)) return organizations?.[orgTypes[organizationType ?? ''] ?? ''];
  return (keys as Record<string, string>)[titlesReverse[title ?? ''] ?? ''];
}

/** The signed-in person's variant. */
export function getDataByRole<Preset>(config: Config<Preset>): Preset | undefined {
  return config?.presets?.[getPresetKeyByRole(config) ?? ''];
}
