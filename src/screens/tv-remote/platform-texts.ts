import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';

/** The steered TV's platform under its brand name. */
export function usePlatformName(): string {
  const platform = useAppSelector(({ remote }) => remote.current.platform);
  return platform ? translate('deviceTypes')[platform] : '';
}

export function useOfflineText(): string {
  return fillIn(translate('appleTVRemote').deviceOffline, { platform: usePlatformName() });
}
