import { Platform } from 'react-native';

import { offerUpdate } from '@/alerts/offer-update';
import { DEV_API, getFullVersion, PRE_API } from '@/environment/environment';
import { PUBLISHED_FILES_URL } from '@/environment/settings';
import { compareVersionNumbers, parseVersion } from '@/models/version-numbers';
import { readFreshJson } from '@/platform/fresh-json';
import { openUrl } from '@/platform/links';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { isIOS } from '@/theme/metrics';

interface SupportedVersions {
  latestVersion: string;
  minimalSupportedVersion: string;
  /** The app's page in the store. */
  marketLink: string;
}

function fileFor(storedApi: string | null) {
  if (storedApi === PRE_API) return 'must_upgrade_versions_pre.json';
  return storedApi === DEV_API ? 'must_upgrade_versions_dev.json' : 'must_upgrade_versions.json';
}

/** If the store doesn't open, the person stays where they are. */
async function openMarket(marketLink: string) {
  try {
    await openUrl(marketLink);
  } catch {
    // They can still find the app in the store by themselves.
  }
}

function askToUpdate(marketLink: string) {
  const texts = translate('alerts');
  systemAlert(texts.newVersionTitle, texts.pleaseUpdateVersion, [
    { text: texts.later },
    { text: texts.updateNow, onPress: () => void openMarket(marketLink) },
  ]);
}

/** Asks again each time it is answered. */
function insistOnUpdate(marketLink: string) {
  const texts = translate('alerts');
  const update = () => {
    void openMarket(marketLink);
    insistOnUpdate(marketLink);
  };
  systemAlert(texts.forceNewVersionTitle, texts.forcePleaseUpdateVersion, [
    { text: texts.updateNow, style: 'cancel', onPress: update },
  ]);
}

/** Tells people when their app is outdated. Does nothing if the versions can't be loaded. */
export async function checkVersion(storedApi: string | null): Promise<void> {
  try {
    const url = `${PUBLISHED_FILES_URL}/${fileFor(storedApi)}`;
    const versions = await readFreshJson<Record<'android' | 'ios', SupportedVersions>>(url);
    const { latestVersion, minimalSupportedVersion, marketLink } = versions[isIOS ? 'ios' : 'android'];
    const current = parseVersion(getFullVersion());
    if (compareVersionNumbers(current, latestVersion) >= 0) return;
    // Browsers get the app from its host: a store's release may not be there yet, and the store has none for them.
    if (Platform.OS === 'web') return void (await offerUpdate());
    const isSupported = compareVersionNumbers(current, minimalSupportedVersion) >= 0;
    (isSupported ? askToUpdate : insistOnUpdate)(marketLink);
  } catch {
    // The next start checks again.
  }
}
