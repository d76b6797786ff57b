import { RefreshControl } from 'react-native';

import { useAppearance } from '@/theme/appearance';

import type { PullToRefreshProps } from './pull-to-refresh';
import { usePulled } from './use-pulled';

/** Android lays the list out in here; iOS shows nothing of what it is given, only its own wheel. */
export function PullToRefresh(props: PullToRefreshProps) {
  const { accentColor } = useAppearance();
  return <RefreshControl {...props} {...usePulled(props)} tintColor={accentColor} colors={[accentColor]} />;
}
