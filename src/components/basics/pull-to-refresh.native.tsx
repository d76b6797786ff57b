import { RefreshControl } from 'react-native';

import { useAppearance } from '@/theme/appearance';

import type { PullToRefreshProps } from './pull-to-refresh';
import { usePulled } from './use-pulled';

/** Android renders the list inside this component; iOS ignores the children and shows only its spinner. */
export function PullToRefresh(props: PullToRefreshProps) {
  const { accentColor } = useAppearance();
  return <RefreshControl {...props} {...usePulled(props)} tintColor={accentColor} colors={[accentColor]} />;
}
