import { RefreshControl } from 'react-native';

import { useAppearance } from '@/theme/appearance';

import type { PullToRefreshProps } from './pull-to-refresh';

/** Android lays the list out in here; iOS shows nothing of what it is given, only its own wheel. */
export function PullToRefresh(props: PullToRefreshProps) {
  const { accentColor } = useAppearance();
  return <RefreshControl {...props} tintColor={accentColor} colors={[accentColor]} />;
}
