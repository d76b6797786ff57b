import { Platform } from 'react-native';

import { MenuButton } from '@/components/controls/menu-button';
import { getURL } from '@/environment/environment';
import { useUserBalance } from '@/hooks/use-user-balance';
import { getUniqueId } from '@/platform/device';
import { NavigationService } from '@/routes/navigation-service';
import { rememberPlace } from '@/routes/place';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';

import { MenuSection } from './menu-section';

/** The token in the URL signs the person in on the page. */
async function openWallets(token = '') {
  const here = rememberPlace();
  const publicToken = await getUniqueId();
  const page = `${getURL()}/wallets-login/walletsManagementModal`;
  here()?.navigate('InnerBrowser', {
    url: `${page}?token=${token}&publicToken=${publicToken}&returnToApp=true`,
    isWallets: true,
  });
}

export function WalletsSection() {
  const texts = translate('menu');
  const token = useAppSelector(({ userData }) => userData.token);
  const balance = useUserBalance();
  // Credits are only sold on iOS; elsewhere the row is shown if there are some left to spend.
  const hasCredits = Platform.OS === 'ios' || balance > 0;
  return (
    <MenuSection text={texts.wallets} icon="wallet">
      <MenuButton isSubbutton text={texts.cryptoWallets} onPress={() => void openWallets(token)} />
      {hasCredits && (
        <MenuButton
          isSubbutton
          text={texts.manageCredits}
          onPress={() => NavigationService.navigate('Credits')}
        />
      )}
    </MenuSection>
  );
}
