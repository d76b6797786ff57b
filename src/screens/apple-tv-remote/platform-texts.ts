import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';

/** What the makers of the steered TV call it. */
export function usePlatformName(): string {
  const platform = useAppSelector(({ remote }) => remote.current.platform);
  return platform ? translate('deviceTypes')[platform] : '';
}

export function useOfflineText(): string {
  return fillIn(translate('appleTVRemote').deviceOffline, { platform: usePlatformName() });
}
