import { RefreshControl } from 'react-native';

import { useAppearance } from '@/theme/appearance';

import { Loader } from '@/components/basics/loader/loader';
import type { PullToRefreshProps } from './pull-to-refresh';

export function PullToRefresh({ children, ...props }: PullToRefreshProps) {
  const { accentColor } = useAppearance();
  return (
    <RefreshControl {...props} tintColor="transparent" colors={[accentColor]}>
      {/* Android lays the list out in here; iOS leaves the room to us. */}
      {children ?? (props.refreshing && <Loader size="medium" type="pullToRefresh" />)}
    </RefreshControl>
  );
}
