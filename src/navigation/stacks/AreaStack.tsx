import { useLocale } from '@/core/language/useLocale';
import type { Area } from '@/core/navigation/areas';
import { areaRoutes } from './areaRoutes';
import { StackNavigator, stackScreens } from './Stack';

export function AreaStack({ area }: { area: Area }) {
  const { t } = useLocale();
  return <StackNavigator>{stackScreens(areaRoutes[area], t)}</StackNavigator>;
}
