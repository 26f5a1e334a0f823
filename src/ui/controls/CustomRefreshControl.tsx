import type { RefreshControlProps } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { PullToRefresh } from '@/device/views/scrolling/PullToRefresh';

type Props = RefreshControlProps & { setRefreshing: (refreshing: boolean) => void; onRefresh: () => void };

/** Pull to refresh in pink, for an owner that ends the indicator itself. No view uses it: they have `useRefresh`. */
export function CustomRefreshControl({ setRefreshing, onRefresh, ...props }: Props) {
  const { colors } = useTheme();

  function refresh() {
    setRefreshing(true);
    onRefresh();
  }
  return <PullToRefresh {...props} colors={[colors.pink]} onRefresh={refresh} />;
}
